using static Velmora.E_EmpireBuildingType;

namespace Velmora.Managers;

public sealed partial class ObjectManagementMenuManager
{
    public ObjectManagementMenuManager()
    {
        actions =
        [
            (Opens("list", "building_menu_info", E_ScreenName.EmpireBuildingInfo), IsStanding),
            (Opens("hammer", "building_menu_upgrade", E_ScreenName.EmpireBuildingUpgrade),
                building => IsStanding(building) && !building.IsUpgrading && !building.IsAtLastLevel),
            (Does("cross", "building_menu_cancel", () => Ask(E_simpleDialogType.CancelUpgrade)),
                building => IsStanding(building) && building.IsUpgrading),
            (finishButton = Does("clock", "building_menu_finish", BuilderSystem.SelectedBuildingInstantUpgrade),
                building => building.IsUpgrading),
            (Opens("weed", "building_menu_grow", E_ScreenName.EmpireBuildingProduce), IsFree(weed_farm)),
            (Opens("concrete", "building_menu_produce", E_ScreenName.EmpireBuildingProduce), IsFree(concrete_factory)),
            (Opens("steel", "building_menu_produce", E_ScreenName.EmpireBuildingProduce), IsFree(steel_factory)),
            (Opens("duel", "building_menu_weapons", E_ScreenName.WeaponCollection), Is(weapon_storage)),
            (Opens("hat", "building_menu_bosses", E_ScreenName.BossCollection), Is(boss_mansion)),
            (Opens("heart", "building_menu_hospital", E_ScreenName.RepairHospital), Is(hospital)),
            (Opens("gear", "building_menu_repair", E_ScreenName.RepairWeapon), Is(weapon_repair_shop)),
            (Opens("research_points", "building_menu_research", E_ScreenName.ResearchLab), IsFree(research_lab)),
            (Opens("book_rare", "building_menu_library", E_ScreenName.Library), Is(library)),
            (Opens("gear", "building_menu_workshop", E_ScreenName.Workshop), IsFree(workshop)),
            (Opens("clans", "building_menu_help", E_ScreenName.RequestHelp), Is(assembly_point)),
            (Opens("hammer", "building_menu_builders", E_ScreenName.BuildersManagement), Is(builders_hut)),
            (Opens("power", "building_menu_training", E_ScreenName.BossTrainingCamp), IsFree(boss_training_camp)),
            (Opens("casino_chips", "building_menu_casino", E_ScreenName.CasinoScreen), Is(casino)),
            (Does("cash", "building_menu_sell", () => Ask(E_simpleDialogType.RemoveBuilding)),
                building => IsStanding(building) && building.CanBeDestroyed),
        ];
        (Bottom, Height, IsActive, StopsTouches) = (-30, HEIGHT, false, true);
        (Left, Right, Look) = (12, 12, new SkinLook(new Skin.Panel()));
        Children =
        [
            new Row
            {
                Top = 24,
                Gap = 24,
                Children = [menuTitleLabel = new Label("", Letters.Title), menuSubtitleLabel = new Label("", Letters.Hint)],
            },
            buttonsGroup = new Row { Bottom = 128, Gap = 58, Children = [.. actions.Select(action => action.Button)] },
        ];
    }

    private static bool IsStanding(BaseBuilding p_building) => p_building.BuildingLevel > 0;

    private static Func<BaseBuilding, bool> Is(E_EmpireBuildingType p_type) =>
        building => building.buildingType == p_type && IsStanding(building);

    /// <summary>What works can't be put to work while it grows, nor before its product is out of the way.</summary>
    private static Func<BaseBuilding, bool> IsFree(E_EmpireBuildingType p_type) => building =>
        building.buildingType == p_type && IsStanding(building) && !building.IsUpgrading && !building.CanCollect;

    private static void Ask(E_simpleDialogType p_question) => ScreensManager.Instance.ShowSimpleDialog(p_question);

    private static MenuAction Does(string p_icon, string p_key, Action p_action) => new(p_icon, p_key) { Tapped = p_action };

    private static MenuAction Opens(string p_icon, string p_key, E_ScreenName p_screen) =>
        Does(p_icon, p_key, () => HudShortcut.Open(p_screen));
}
