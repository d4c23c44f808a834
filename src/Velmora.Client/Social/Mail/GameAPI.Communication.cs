namespace Velmora.API;

public sealed partial class GameAPI
{
    public static readonly Signal OnCommunicationOverviewReceived = new();

    public WssRequest CommunicationOverview() => AskFor("communication_overview", reply =>
    {
        SharedData.friends.UpdateCommunicationFriendsInfo(reply);
        SharedData.communicationOverview.SetCommunicactionData(reply);
        OnCommunicationOverviewReceived.Raise();
    });
}
