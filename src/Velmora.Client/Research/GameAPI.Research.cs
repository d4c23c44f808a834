namespace Velmora.API;

public enum E_ResearchPointsPacks { pack1, pack2, pack3 }

/// <summary>The research laboratory.</summary>
public sealed partial class GameAPI
{
    /// <summary>It is the player's for good.</summary>
    public static readonly Signal<E_ResearchType> OnResearchDone = new();

    /// <summary>So many more research points.</summary>
    public static readonly Signal<int> OnResearchPointsPurchased = new();

    public WssRequest ResearchLabOverview() => Ask("research_overview", SharedData.researchLabSO.SetResearchTreeData);

    public WssRequest ResearchPerform(E_ResearchType p_research) => AskFor(
        "research_perform",
        reply =>
        {
            ApplyTotals(reply);
            ReadResearchResults(reply);
            OnResearchDone.Raise(p_research);
            ResearchLabOverview();
            if (Enum.TryParse<E_EmpireBuildingType>($"{p_research}", out var building))
            {
                ShopData.ActivateBuildingItemMarker(building);
            }

            // The first land for sale waits until the player can see it appear.
            if (p_research is > E_ResearchType.land_explorer_1 and <= E_ResearchType.land_explorer_30)
            {
                UserAreas();
            }
        },
        refusal =>
        {
            // The tree wasn't as the player saw it.
            ApplyTotals(refusal);
            TellAboutBuilding("building_refused");
            ResearchLabOverview();
        },
        ("research", p_research));

    public WssRequest PurchaseResearchPoints(E_ResearchPointsPacks p_pack) => AskFor(
        "research_buy_points",
        reply =>
        {
            var before = SharedData.resourcesData.ResearchPoints;
            if (reply["pack1_price"].Exists)
            {
                SharedData.researchLabSO.SetFirstPackPrice(reply["pack1_price"]);
            }

            ApplyTotals(reply, p_flying: E_ItemType.item_research_points);
            OnResearchPointsPurchased.Raise(SharedData.resourcesData.ResearchPoints - before);
        },
        ("item", p_pack));

    private static void ReadResearchResults(JSONNode p_reply)
    {
        foreach (var book in Enum.GetValues<E_ItemType>().Where(item => item.IsBook && p_reply[WireWords.NameOf(item)].Exists))
        {
            SharedData.resourcesData.SetConsumablesValue(book, p_reply[WireWords.NameOf(book)]);
        }

        foreach (var building in ResearchEffect.Buildings.Keys)
        {
            SharedData.researchesDatabase.SetBuildingResearchInfo(building, p_reply[$"{building}"]["research_extra"]);
        }

        foreach (var booster in ResearchEffect.Boosters.Keys)
        {
            SharedData.researchesDatabase.SetItemResearchInfo(booster, p_reply[WireWords.NameOf(booster)]["research_extra"]);
        }
    }
}
