using System.Diagnostics.CodeAnalysis;

namespace Velmora.Ui;

/// <summary>The parts of a screen, of which one is open.</summary>
public sealed class TabBar : Node
{
    private readonly Tab[] _tabs;

    public TabBar(params string[] keys)
    {
        Height = 76;
        _tabs = [.. keys.Select((key, i) => new Tab(key) { Grow = 1, Tapped = () => Open(i) })];
        Children =
        [
            new Node { Bottom = -2, Height = 4, Look = new SkinLook(new Skin.TabLine()) },
            new Row { Left = 0, Right = 0, Gap = 8, Height = 76, Children = _tabs },
        ];
        Chosen = 0;
    }

    /// <summary>When the player has opened another one.</summary>
    public Action<int>? Changed { get; set; }

    public int Chosen
    {
        get => Array.FindIndex(_tabs, tab => tab.active);
        set
        {
            foreach (var (i, tab) in _tabs.Index())
            {
                tab.Toggle(i == value);
            }
        }
    }

    /// <summary>What is new there; nothing hides it.</summary>
    public void ShowBadge(int tab, string? text) => _tabs[tab].Badge = text;

    private void Open(int tab)
    {
        Chosen = tab;
        Changed?.Invoke(tab);
    }

    private sealed class Tab : ToggleButton
    {
        private readonly Label _label;
        private readonly Badge _badge;

        [SetsRequiredMembers]
        public Tab(string key)
        {
            Name = key;
            animationTargetScale = 0.96;
            activeSprite = new SkinLook(new Skin.Tab(IsOpen: true));
            inactiveSprite = new SkinLook(new Skin.Tab());
            Children =
            [
                _label = new LocalizeString(key, Letters.SmallName) { Left = 16, Right = 16, Shrinks = true },
                _badge = new Badge { Anchor = (1, 1), X = -18, Y = -6 },
            ];
        }

        public string? Badge
        {
            set => _badge.Text = value ?? "";
        }

        protected override void ShowState() =>
            _label?.Style = Letters.SmallName with { Colour = active ? Palette.PaleGold : Skin.Glass.DimText };
    }
}
