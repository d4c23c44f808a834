namespace Velmora.Managers;

/// <summary>Who is being fought: a player with picture, name and clan, or where in the campaign it is.</summary>
public sealed class BattleOpponentPlate : Node
{
    private readonly UsernameAndClanDisplayer names;

    public BattleOpponentPlate()
    {
        var isDuel = SharedData.battleData.IsDuel;
        (Width, Height) = (620, 136);
        Children =
        [
            new Node
            {
                Left = isDuel ? 60 : 0,
                Right = 0,
                Height = 100,
                Look = new SkinLook(new Skin.CounterPlate()),
                Children = [names = new UsernameAndClanDisplayer { Left = isDuel ? 96 : 126, Right = 20 }],
            },
            Picture = isDuel
                ? new ProfileUIFrameViewManager(p_width: 136) { Left = 0, IsTouchable = false }
                : new Image(Pictures.Icon("campaign")) { Left = 14, Width = 100 },
        ];
        DisplayOpponentInformation();
    }

    /// <summary>From here the opponent throws boosters.</summary>
    public Node Picture { get; }

    private void DisplayOpponentInformation()
    {
        var (data, opponent) = (SharedData.battleData, SharedData.pvpInfo.OpponentInfo);
        if (Picture is ProfileUIFrameViewManager portrait)
        {
            portrait.SetData(opponent.avatar, opponent.background, opponent.avatar_frame);
            names.DisplayUsernameAndClan(opponent.username, opponent.clan);
        }
        else
        {
            names.DisplayUsernameAndClan(data.PlaceName, LocalizationManager.GetKeyValue("las_vegas_upper"));
        }
    }
}
