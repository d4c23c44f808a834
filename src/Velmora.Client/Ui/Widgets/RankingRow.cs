namespace Velmora.Ui;

/// <summary>Somebody in a ranking or in a list of members, framed in gold if it is the player. A tap shows the profile.</summary>
public sealed class RankingRow : TweenButton
{
    private readonly ListRow frame = new();

    /// <param name="p_showProfile">Takes the name of the player or clan.</param>
    /// <param name="p_content">What the row tells of them.</param>
    public RankingRow(Action<string> p_showProfile, params Node[] p_content)
    {
        (Top, Bottom, animationTargetScale) = (5, 5, 0.98);
        Tapped = () => p_showProfile(Name);
        Children = [frame, .. p_content];
    }

    public void SetData(string p_name, bool p_isOwn) => (Name, frame.IsChosen) = (p_name, p_isOwn);
}
