namespace Velmora.Data;

/// <summary>The two conversations. The names are kept in the preferences.</summary>
public enum ChatTab { Global, Clan }
