using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>Summer time ends, or the machine travels.</summary>
public sealed class Journeys : GameState
{
    /// <summary>Else whoever has flown west hears nothing of his clan for as many hours, and isn't asked about the fight that he has left.</summary>
    [Fact]
    public void TakeNoTime()
    {
        SharedData.chat.SaveLastUpdatedChatDate();
        SharedData.battleData.AutoSave();
        Clock.HoursAhead = TimeSpan.FromHours(-6);
        Clock.Pass(TimeSpan.FromMinutes(1));
        SharedData.chat.AddAsyncMessageToList(ChatMessage.Read(JSONNode.Parse("""
            {"id":"7","type":"regular","section":"clan","username":"Ann","message":"Hello"}
            """)));
        Assert.True(NotificationManager.IsLit(E_NotificationZoneType.chat_clan_received));
        Assert.Equal(60, SharedData.battleData.SecondsSinceSave);
    }
}
