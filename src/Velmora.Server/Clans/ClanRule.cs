namespace Velmora.Server.Clans;

/// <summary>What holds for all clans, by its name in the table, which explains it.</summary>
public enum ClanRule { OpenHelpRequests, Example }
