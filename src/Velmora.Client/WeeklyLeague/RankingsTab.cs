namespace Velmora.Managers;

public enum RankingsTab { League, TopPlayers, TopClans }
