namespace Velmora;

public enum E_CashPack { pack1, pack2, pack3, pack4, pack5, pack6 }
