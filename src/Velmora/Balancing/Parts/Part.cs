using Velmora.Server.Turns;

namespace Velmora.Balancing.Parts;

/// <summary>A part of the game that the player looks after once a minute.</summary>
internal abstract class Part(Life life)
{
    protected Life Life => life;

    /// <summary>The player is about to leave.</summary>
    protected bool IsLastMinute => life.Left <= TimeSpan.FromMinutes(1);

    public abstract void Play(Turn turn);

    public virtual void EndDay(Turn turn)
    {
    }
}
