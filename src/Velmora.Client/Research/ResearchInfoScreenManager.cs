namespace Velmora.Managers;

/// <summary>What a research brings, what it takes, and the key that starts it. What is missing is red, and the key says how to get it.</summary>
public sealed partial class ResearchInfoScreenManager : BaseScreenManager
{
    private readonly TitleRibbon researchTitleLabel;
    private readonly Showcase researchIcon;
    private readonly Label researchDescriptionLabel;
    private readonly Node researchInfoGroup, researchCompletedGroup, requirementsGroup;
    private readonly RequirementRow laboratoryRequired, researchesRequired, respectRequired;
    private readonly PriceTag researchPoints, cash;
    private readonly Node booksGroup;
    private readonly Dictionary<E_ItemType, PriceTag> books;
    private readonly Button researchNowButton;

    private ResearchNodeData research = null!;

    /// <summary>Why the research can't begin: others come first, else respect is short.</summary>
    public string ObstacleKey => research is { AreResearchesMet: true }
        ? "notification_message_research_no_respect"
        : "notification_message_research_not_possible";

    /// <summary>To be called before it opens.</summary>
    public void SetScreenData(ResearchNodeData p_research)
    {
        research = p_research;
        researchTitleLabel.Text = p_research.ResearchName;
        researchIcon.Picture = ResearchPictures.Of(p_research.researchType);
        researchDescriptionLabel.Text = LocalizationManager.GetResearchDescription(p_research.researchType);
        researchCompletedGroup.IsActive = p_research.researchStatus == E_ResearchStatus.completed;
        researchInfoGroup.IsActive = !researchCompletedGroup.IsActive;
        researchNowButton.Opacity = p_research.researchStatus == E_ResearchStatus.locked ? 0.6 : 1;
        CheckIfAllRequirementsAreMet();
    }

    public override void Confirm()
    {
        if (researchInfoGroup.IsActive)
        {
            ResearchNowButton();
        }
    }

    protected override void OnCreated() => WhileEnabled(GameAPI.OnResourcesExchanged, CheckIfAllRequirementsAreMet);

    private void CheckIfAllRequirementsAreMet()
    {
        var owned = SharedData.resourcesData;
        var laboratory = new UpgradeRequirement($"{E_EmpireBuildingType.research_lab}", research.requiredResearchLabLevel);
        laboratoryRequired.IsActive = !laboratory.IsMet;
        laboratoryRequired.Show(laboratory.Message, laboratory.IsMet);
        researchesRequired.IsActive = research.requiredResearches.Count > 0;
        var names = research.requiredResearches.Keys.Select(name => LocalizationManager.GetKeyValue($"research_name_{name}"));
        researchesRequired.Show(
            LocalizationManager.GetKeyValue("research_required_message", ("{research_name}", string.Join(" , ", names))),
            research.AreResearchesMet);
        respectRequired.IsActive = research.respectPointsRequired > 0;
        respectRequired.Show(
            $"{Notation.SpacedNumber(research.respectPointsRequired)} {LocalizationManager.GetKeyValue("respect_required_upper")}",
            research.IsRespectMet);
        requirementsGroup.IsActive = laboratoryRequired.IsActive || researchesRequired.IsActive || respectRequired.IsActive;

        researchPoints.Show(research.researchPointsRequired, owned.ResearchPoints);
        cash.Show(research.cashRequired, owned.Cash);
        foreach (var (book, tag) in books)
        {
            tag.Show(research.booksRequired[book], owned.GetItemAmount(book));
        }

        booksGroup.IsActive = books.Values.Any(tag => tag.IsActive);
    }

    /// <summary>What can't be bought comes first, so that nobody pays for the rest in vain.</summary>
    private void ResearchNowButton()
    {
        if (laboratoryRequired.IsActive)
        {
            var name = LocalizationManager.Marked(LocalizationManager.GetKeyValue("research_lab_building_name_capital"));
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("upgrade_required_message", ("{requirement}", name)));
        }
        else if (!research.AreResearchesMet || !research.IsRespectMet)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ResearchNotPossible);
        }
        else if (!research.AreBooksMet)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.NotEnoughBooks);
        }
        else if (MissingResources() is { } missing)
        {
            missing.Offer();
        }
        else
        {
            GameManager.API.ResearchPerform(research.researchType);
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }

    private ResourceExchange? MissingResources()
    {
        var (wanted, owned) = (research, SharedData.resourcesData);
        var exchange = new ResourceExchange(
            p_cash: wanted.cashRequired - owned.Cash, p_researchPoints: wanted.researchPointsRequired - owned.ResearchPoints)
        {
            Wanted = () =>
            {
                if (isScreenOpen && research == wanted)
                {
                    ResearchNowButton();
                }
            },
        };
        return exchange.Missing.Any() ? exchange : null;
    }
}
