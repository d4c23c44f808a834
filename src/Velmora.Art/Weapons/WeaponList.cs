namespace Velmora.Art.Weapons;

/// <summary>Every weapon by name.</summary>
internal static class WeaponList
{
    public static readonly Picture[] All =
    [
        new("bat", Clubs.Bat),
        new("knuckles", Clubs.Knuckles),
        new("crowbar", Clubs.Crowbar),
        new("rolling_pin", Clubs.RollingPin),
        new("sledgehammer", Clubs.Sledgehammer),
        new("golf_club", Clubs.GolfClub),
        new("frying_pan", Clubs.FryingPan),

        new("switchblade", Blades.Switchblade),
        new("cleaver", Blades.Cleaver),
        new("machete", Blades.Machete),
        new("fire_axe", Blades.FireAxe),
        new("sabre", Blades.Sabre),
        new("katana", Blades.Katana),
        new("cane_sword", Blades.CaneSword),

        new("kolt_1911a", Pistols.Classic),
        new("pluto_1903", Pistols.Pocket),
        new("ferret_92", Pistols.OpenSlide),
        new("eagle_m1908", Pistols.Toggle),
        new("pz_75", Pistols.Duty),
        new("deagle_12", Pistols.Heavy),
        new("tabu_18c", Pistols.Rapid),
        new("whisper_9", Pistols.Silenced),
        new("peashooter_22", Pistols.Derringer),
        new("golden_handshake", Pistols.Golden),

        new("brutus_m1895", Revolvers.Officer),
        new("chapa_60s", Revolvers.Sixties),
        new("snubnose_38", Revolvers.Snubnose),
        new("widow_357", Revolvers.Widow),
        new("marshal_44", Revolvers.Marshal),
        new("pepperbox", Revolvers.Pepperbox),

        new("expandable_93d", MachineGuns.Folding),
        new("drumgun", MachineGuns.DrumGun),
        new("typist_45", MachineGuns.Typist),
        new("hornet_9", MachineGuns.Hornet),
        new("plumber_7", MachineGuns.Plumber),
        new("quiet_neighbour_9", MachineGuns.Hushed),

        new("sawn_off", Shotguns.SawnOff),
        new("twin_uncles", Shotguns.Doubles),
        new("doorman_12", Shotguns.Pump),
        new("crowd_pleaser", Shotguns.Automatic),
        new("blunderbuss", Shotguns.Blunderbuss),
        new("velvet_rope", Shotguns.Velvet),

        new("farmhand_30", Rifles.Lever),
        new("long_call_308", Rifles.Sniper),
        new("bad_weather_76", Rifles.Assault),
        new("second_opinion", Rifles.Bullpup),
        new("safari_500", Rifles.Safari),
        new("landlord_50", Rifles.Heavy),
        new("golden_hour", Rifles.Golden),

        new("flare_gun", Launchers.Flare),
        new("confetti_40", Launchers.Confetti),
        new("party_popper", Launchers.PartyPopper),
        new("housewarming", Launchers.Rocket),

        new("slingshot", Oddities.Slingshot),
        new("crossbow", Oddities.Crossbow),
        new("harpoon_gun", Oddities.Harpoon),
        new("nail_gun", Oddities.NailGun),
        new("flamethrower", Oddities.Flamethrower),
        new("chainsaw", Oddities.Chainsaw),
        new("minigun", Oddities.Minigun),
    ];
}
