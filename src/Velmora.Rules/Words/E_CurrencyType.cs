namespace Velmora;

public enum E_CurrencyType { free, cash, gold, ticket, casino_chips, world_recruit_token }
