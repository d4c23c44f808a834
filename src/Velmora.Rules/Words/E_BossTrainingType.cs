namespace Velmora;

public enum E_BossTrainingType
{
    unknown, common, uncommon, fast, low_cost, red_uncommon, blue_uncommon, green_uncommon, advanced,
    extra_low_cost, guaranteed_rare, elite, red_rare, blue_rare, green_rare, extra_fast, legendary,
}
