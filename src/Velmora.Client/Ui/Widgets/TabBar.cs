using System.Diagnostics.CodeAnalysis;

namespace Velmora.Ui;

/// <summary>The parts of a screen, of which one is open.</summary>
public sealed class TabBar : Node
{
    private readonly Tab[] tabs;

    public TabBar(params string[] p_keys)
    {
        Height = 76;
        tabs = [.. p_keys.Select((key, i) => new Tab(key) { Grow = 1, Tapped = () => Open(i) })];
        Children =
        [
            new Node { Bottom = -2, Height = 4, Look = new SkinLook(new Skin.TabLine()) },
            new Row { Left = 0, Right = 0, Gap = 8, Height = 76, Children = tabs },
        ];
        Chosen = 0;
    }

    /// <summary>When the player has opened another one.</summary>
    public Action<int>? Changed { get; set; }

    public int Chosen
    {
        get => Array.FindIndex(tabs, tab => tab.active);
        set
        {
            foreach (var (i, tab) in tabs.Index())
            {
                tab.Toggle(i == value);
            }
        }
    }

    /// <summary>What is new there; nothing hides it.</summary>
    public void ShowBadge(int p_tab, string? p_text) => tabs[p_tab].Badge = p_text;

    /// <summary>Until one is chosen by <see cref="Chosen"/>, the player can't open another.</summary>
    public void DeactivateOthers() => Array.ForEach([.. tabs.Where(tab => !tab.active)], tab => tab.Deactivate());

    private void Open(int p_tab)
    {
        Chosen = p_tab;
        Changed?.Invoke(p_tab);
    }

    private sealed class Tab : ToggleButton
    {
        private readonly Label label;
        private readonly Badge badge;

        [SetsRequiredMembers]
        public Tab(string p_key)
        {
            Name = p_key;
            animationTargetScale = 0.96;
            activeSprite = new SkinLook(new Skin.Tab(IsOpen: true));
            inactiveSprite = new SkinLook(new Skin.Tab());
            Children =
            [
                label = new LocalizeString(p_key, Letters.SmallName) { Left = 16, Right = 16, Shrinks = true },
                badge = new Badge { Anchor = (1, 1), X = -18, Y = -6 },
            ];
        }

        public string? Badge
        {
            set => badge.Text = value ?? "";
        }

        protected override void ShowState() =>
            label?.Style = Letters.SmallName with { Colour = active ? Palette.PaleGold : Skin.Glass.DimText };
    }
}
