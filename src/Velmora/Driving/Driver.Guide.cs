using Velmora.Engine;
using Velmora.Managers;

namespace Velmora.Driving;

/// <summary>What it does with a guide, and without one.</summary>
public sealed partial class Driver
{
    /// <summary>For this long there may be nothing to do: a building grows, or somebody fights.</summary>
    private const double PatienceWithGuide = 150;

    private const double SecondsToRead = 2.5;
    private const double SecondsToSee = 0.8;

    /// <summary>
    /// Follows the tutorial up to a step, or to its end. Where it points at nothing, and nothing is on its way, a tap beside whatever is
    /// open helps.
    /// </summary>
    public void Learn(int step)
    {
        for (var end = _stage.Time + PatienceWithGuide; !TutorialManager.isMainTutorialCompleted && TutorialManager.mainTutorialCurrentStep < step;)
        {
            var now = TutorialManager.mainTutorialCurrentStep;
            Screen.Check(_stage.Time < end, $"The guide doesn't get past step {now}, and points at {TutorialManager.Current?.Target}");
            Wait(TutorialManager.IsSpeaking ? SecondsToRead : SecondsToSee);
            if (TutorialManager.mainTutorialCurrentStep == now && !(TutorialManager.Current?.Target is null && GameManager.API.Connection.HasNews))
            {
                TapAt(TutorialManager.Current?.Target?.ScreenPosition ?? (0, _stage.Height / 2));
            }

            end = TutorialManager.mainTutorialCurrentStep == now ? end : _stage.Time + PatienceWithGuide;
        }
    }

    /// <summary>Taps all over the place.</summary>
    public void Fidget(double seconds)
    {
        for (var end = _stage.Time + seconds; _stage.Time < end;)
        {
            var chance = _stage.Device.Chance;
            TapAt((chance.NextDouble() * _stage.Width, chance.NextDouble() * _stage.Height));
            Wait(TapSeconds);
        }
    }

    private void TapAt(Point place)
    {
        _stage.Pointer.Down(place);
        Wait(TapSeconds);
        _stage.Pointer.Up();
        Step();
    }
}
