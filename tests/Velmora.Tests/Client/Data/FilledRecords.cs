namespace Velmora.Tests;

/// <summary>A reply of the server becomes a record.</summary>
public sealed class FilledRecords
{
    [Theory]
    [InlineData("{}", "Ann 5 0.5 True pvp a,b 7")]
    [InlineData("""{"name": null, "list": [], "unknown": 1}""", "Ann 5 0.5 True pvp  7")]
    [InlineData("""{"name": 12, "gold": "250", "share": "1.25", "is_new": 0}""", "12 250 1.25 False pvp a,b 7")]
    [InlineData("""{"is_new": "1", "kind": "campaign", "list": ["c"], "inner": {"depth": 8}}""", "Ann 5 0.5 True campaign c 8")]
    [InlineData("""{"kind": "1", "list": "none", "inner": {"other": 8}}""", "Ann 5 0.5 True pvp  7")]
    public void KeepWhatTheReplyDoesNotSay(string reply, string expected)
    {
        var record = new Reply();
        JSONNode.Parse(reply).Fill(record);
        var lists = string.Join(',', record.list);
        Assert.Equal(
            expected,
            FormattableString.Invariant(
                $"{record.name} {record.gold} {record.share} {record.is_new} {record.kind} {lists} {record.inner.depth}"));
    }

    [Fact]
    public void HaveListsOfRecords()
    {
        var record = new Nested();
        JSONNode.Parse("""{"depth": 1, "children": [{"depth": 2, "children": [{}]}, {"depth": 3}]}""").Fill(record);
        Assert.Equal([2, 3], record.children.Select(child => child.depth));
        Assert.Equal(7, record.children[0].children[0].depth);
    }

    [Fact]
    public void HoldEveryKindOfNumberAndNobodyWithTooManyRights()
    {
        var record = new Member();
        JSONNode.Parse("""{"id": 9007199254740993, "share": 0.25, "role": "co-leader", "next": "chief"}""").Fill(record);
        Assert.Equal(
            (9007199254740993, 0.25f, E_ClanRole.co_leader, E_ClanRole.member), (record.id, record.share, record.role, record.next));
    }

    [Fact]
    public void AreRefusedIfNoReplyCouldFillThem() =>
        Assert.Throws<NotSupportedException>(() => JSONNode.Parse("{}").Fill(new Strange()));

    private enum Kind
    {
        pvp,
        campaign,
    }

    private sealed class Reply
    {
        public string name = "Ann";
        public int gold = 5;
        public double share = 0.5;
        public bool is_new = true;
        public Kind kind = Kind.pvp;
        public List<string> list = ["a", "b"];
        public Nested inner = new();
    }

    private sealed class Member
    {
        public long id = 1;
        public float share = 1;
        public E_ClanRole role = E_ClanRole.elder;
        public E_ClanRole next = E_ClanRole.elder;
    }

    private sealed class Strange
    {
        public DateTime since = DateTime.MinValue;
    }

    private sealed class Nested
    {
        public int depth = 7;
        public List<Nested> children = [];
    }
}
