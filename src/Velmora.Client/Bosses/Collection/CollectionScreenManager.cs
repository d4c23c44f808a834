namespace Velmora.Managers;

/// <summary>Everybody whom the player has or could have, or every weapon.</summary>
public sealed class CollectionScreenManager : BaseScreenManager
{
    private static readonly E_AttributeColor[] colours = [E_AttributeColor.none, E_AttributeColor.red, E_AttributeColor.blue, E_AttributeColor.green];

    private readonly TitleRibbon screenTitleText;
    private readonly TabBar colourTabs, orderTabs;
    private readonly Label ownedLabel;
    private readonly CollectionScroller scroller;
    private readonly RequestLoader loadingDataBlocker;

    private IReadOnlyList<string> newItems = [];

    public CollectionScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                colourTabs = new TabBar("collection_all", "collection_red", "collection_blue", "collection_green")
                {
                    Left = 36, Right = 130, Top = 84, Changed = _ => DisplayItems(p_staysInPlace: false),
                },
                orderTabs = new TabBar("collection_by_stars", "collection_by_power")
                {
                    Left = 36, Width = 560, Top = 172, Changed = _ => DisplayItems(p_staysInPlace: false),
                },
                ownedLabel = new Label("", Letters.Number) { Right = 50, Top = 190 },
                scroller = new CollectionScroller { Left = 40, Right = 40, Top = 264, Bottom = 20, Selected = SetSelectedItem },
                loadingDataBlocker = new RequestLoader
                {
                    Ask = () => GameManager.API.CollectionOf(SharedData.currentCollection),
                    IsKnown = () => SharedData.currentCollection.Collection.Count > 0,
                },
                screenTitleText = new TitleRibbon(),
                new CloseButton(),
            ],
        };
    }

    protected override void OnCreated() => WhileAlive(GameAPI.onCollectionReceived, _ => DisplayItems(p_staysInPlace: true));

    protected override void OnShown()
    {
        SharedData.isWeaponCollectionOpen = cachedScreenName is E_ScreenName.WeaponCollection;
        screenTitleText.Key = SharedData.isWeaponCollectionOpen ? "weapon_collection_title" : "boss_collection_title";
        newItems = SharedData.currentCollection.NewItems;
        SharedData.currentCollection.ClearNewItems();
        DisplayItems(p_staysInPlace: false);
        loadingDataBlocker.Start();
    }

    protected override void OnReturned() => DisplayItems(p_staysInPlace: true);

    private void DisplayItems(bool p_staysInPlace)
    {
        var (collection, colour) = (SharedData.currentCollection, colours[colourTabs.Chosen]);
        var shown = collection.Sorted(p_byPower: orderTabs.Chosen == 1)
            .Where(item => colour is E_AttributeColor.none || item.color == colour).ToList();
        ownedLabel.Text = $"{shown.Count(item => item.IsOwned)} / {shown.Count}";
        scroller.Display(shown, newItems, p_staysInPlace);
    }

    private void SetSelectedItem(ItemCollected p_item)
    {
        if (p_item.IsOwned)
        {
            SharedData.currentCollection.selectedItem = p_item;
            ScreensManager.Instance.ShowScreen(E_ScreenName.ItemInfo);
            return;
        }

        var source = p_item.Type is E_CollectionType.Weapons ? "weapon" : $"boss_{p_item.found}";
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            LocalizationManager.GetKeyValue($"collection_found_{source}", ("{name}", p_item.Title)));
    }
}
