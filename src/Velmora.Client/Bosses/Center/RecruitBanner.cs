using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A place where bosses are recruited, with three of them. A tap leads there.</summary>
public sealed class RecruitBanner : TweenButton
{
    private const double TEXT_LEFT = 44;

    private readonly E_BossRecruitType pool;
    private readonly Button priceButton;
    private readonly Image ticketImage;
    private readonly Badge badge;
    private readonly TimePlate timeLeft;

    private bool isShownAsFree;

    public RecruitBanner(E_BossRecruitType p_pool)
    {
        pool = p_pool;
        (Name, Left, Right, Height, animationTargetScale) = (NameOf(p_pool), 0, 0, 360, 0.98);
        Tapped = Open;
        Children =
        [
            new LocalizeString($"boss_center_{p_pool}", Letters.Title with { Size = 74 }) { Left = TEXT_LEFT, Top = 22, MaxWidth = 560, Shrinks = true },
            new LocalizeString($"boss_center_{p_pool}_message", Letters.Sentence with { Size = 34 })
            {
                Left = TEXT_LEFT, Top = 110, Width = 520, Align = Align.Left, MaxLines = 2,
            },
            priceButton = new Button
            {
                Name = $"open_{p_pool}", Left = TEXT_LEFT - 10, Bottom = 40, Width = 330, Tapped = Open,
            },
            new Column
            {
                Left = 384,
                Bottom = 44,
                Width = 130,
                Gap = 4,
                Children = [ticketImage = new Image { Width = 90, Height = 90 }, timeLeft = new TimePlate()],
            },
            badge = new Badge { Right = 4, Top = -12 },
        ];
    }

    /// <summary>Of those on the poster.</summary>
    private int UsualRarity => pool switch
    {
        E_BossRecruitType.legendary => 5,
        E_BossRecruitType.general => 1,
        E_BossRecruitType.daily => 3,
        _ => 4,
    };

    private static BossCenterDatabase Center => SharedData.bossCenterDatabase;

    private bool IsFree => BossCenterDatabase.IsFirstTeamWaitingIn(pool)
        || (pool is E_BossRecruitType.daily && BossCenterDatabase.IsFreeRecruitReady);

    public static Tone ToneOf(E_BossRecruitType p_pool) => p_pool switch
    {
        E_BossRecruitType.world_recruit => Tone.Violet,
        E_BossRecruitType.legendary => Tone.Gold,
        E_BossRecruitType.daily => Tone.Green,
        _ => Tone.Blue,
    };

    public void Show()
    {
        var faces = Center.BossesOf(pool).OrderBy(boss => Math.Abs(boss.bossRarityValue - UsualRarity)).ThenBy(boss => !boss.IsFromCampaign)
            .Take(3).Select(boss => Catalogue.Bosses.First(one => $"boss_{one.Name}" == $"{boss.bossType}")).ToList();
        var tone = ToneOf(pool);
        Look = faces.Count == 3
            ? new SkinLook(new Skin.GuestBanner(tone, faces[0], faces[1], faces[2]))
            : new SkinLook(new Skin.Banner(tone));
        var tickets = BossCenterDatabase.TicketsFor(pool);
        isShownAsFree = IsFree;
        priceButton.Tone = isShownAsFree ? Tone.Green : Tone.Gold;
        priceButton.Text = isShownAsFree ? LocalizationManager.GetKeyValue("free_upper") : "";
        priceButton.Price = isShownAsFree ? null : Center.GetRecruitCost(pool, 1);
        (ticketImage.Look, ticketImage.IsActive) = (GameLocalDatabase.GetItemSprite(BossCenterDatabase.TicketOf(pool)), tickets > 0);
        badge.Text = TutorialManager.isMainTutorialCompleted && Center.IsAnybodyWaitingIn(pool) ? "!" : "";
        ShowTimeLeft();
    }

    /// <summary>Until it goes, or until the next one comes for nothing; then it says so.</summary>
    public void ShowTimeLeft()
    {
        if (isShownAsFree != IsFree)
        {
            Show();
            return;
        }

        var left = pool switch
        {
            E_BossRecruitType.world_recruit => Center.WorldEventTimer.AccurateTimeLeft,
            E_BossRecruitType.daily => SharedData.nextBossRecruitTimer.AccurateTimeLeft,
            _ => 0,
        };
        timeLeft.Text = left > 0 ? Notation.ShortDate(left) : "";
    }

    private static string NameOf(E_BossRecruitType p_pool) =>
        p_pool is E_BossRecruitType.world_recruit ? "world_recruit" : $"{p_pool}_recruit";

    private void Open() => BossRecruitScreenManager.Open(pool);
}
