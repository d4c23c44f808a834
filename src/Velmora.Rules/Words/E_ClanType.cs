namespace Velmora;

public enum E_ClanType { open, invite }
