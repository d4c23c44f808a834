using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>Somebody without a plan taps, drags, types and goes back. Whatever he meets, nothing may go wrong.</summary>
public sealed class RandomPlayer : IDisposable
{
    private const int Acts = 2_000;
    private const int Remembered = 12;

    private static readonly string[] Words = ["Ann", "żó", "你好", "👍🏽", "<b>", "{0}", "\ud83d", " "];

    private readonly OnlineGame _game = new();
    private readonly Random _chance = new(1);
    private readonly Queue<string> _past = [];

    private Stage Stage => _game.Stage;

    private Point AnyPlace => (_chance.Next((int)Stage.Width), _chance.Next((int)Stage.Height));

    [Fact]
    public void MeetsNoFault()
    {
        _game.Driver.SetPlayer(["cash=100000", "gold=1000", "steel=900", "concrete=900"]);
        for (var i = 0; i < Acts; i++)
        {
            try
            {
                Act();
                _game.Driver.Wait(_chance.NextDouble() * 0.2);
            }
            catch (Exception fault)
            {
                throw new InvalidOperationException($"After: {string.Join(", ", _past)}", fault);
            }
        }
    }

    public void Dispose() => _game.Dispose();

    private void Act()
    {
        switch (_chance.Next(20))
        {
            case < 10:
                var buttons = Stage.Shown.Where(node => node is Pressable || node.Tapped is not null).ToList();
                Tap(buttons.Count > 0 ? buttons[_chance.Next(buttons.Count)].ScreenPosition : AnyPlace);
                break;
            case < 13:
                Tap(AnyPlace);
                break;
            case < 15:
                Note("drag");
                Stage.Pointer.Down(AnyPlace);
                _game.Driver.Wait(0.05);
                Stage.Pointer.Move(AnyPlace);
                _game.Driver.Wait(0.05);
                Stage.Pointer.Up();
                break;
            case 15:
                Stage.Pointer.Wheel(AnyPlace, (0, _chance.Next(-5, 6)));
                break;
            case 16:
                Note("back");
                _game.Driver.GoBack();
                break;
            case 17:
                Stage.Keyboard.Type(Words[_chance.Next(Words.Length)]);
                Stage.Keyboard.Press((Key)_chance.Next((int)Key.Z + 1), (Modifiers)_chance.Next(4));
                break;
            case 18 when _chance.Next(5) == 0:
                var questions = Enum.GetValues<E_simpleDialogType>();
                var question = questions[_chance.Next(questions.Length)];
                Note($"{question}");
                ScreensManager.Instance.ShowSimpleDialog(question);
                break;
            default:
                _game.Driver.Wait(_chance.Next(3));
                break;
        }
    }

    private void Tap(Point place)
    {
        Note($"tap {Stage.Pointer.NodeAt(place)}");
        Stage.Pointer.Tap(place);
    }

    private void Note(string act)
    {
        _past.Enqueue(act);
        if (_past.Count > Remembered)
        {
            _past.Dequeue();
        }
    }
}
