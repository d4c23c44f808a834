namespace Velmora.Server.Social.Mail;

/// <summary>The town's newspaper. Every player has his own, which follows from when he came and what day it is.</summary>
internal static class Courier
{
    private const string Page = "pictures/{0}.png";

    private static readonly TimeSpan Stays = TimeSpan.FromDays(21);

    /// <summary>It doesn't fall into anybody's hands more often than this.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromDays(3);

    private static readonly DateTime FirstIssue = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>For the log-in. What is higher than the client knows opens by itself; without an article there is nothing to open.</summary>
    public static Json Announce(Turn turn, Player player)
    {
        var (inbox, newest) = (player.Inbox, NumberOf(turn, IssuesFor(turn, player)));
        if (newest > inbox.ShownNews && turn.Now >= inbox.NewsShown + Pause)
        {
            (inbox.ShownNews, inbox.NewsShown) = (newest, turn.Now);
        }

        return inbox.ShownNews > 0 ? new Json { ["last_news"] = inbox.ShownNews } : new Json();
    }

    /// <summary>The newest article first.</summary>
    public static Json Deliver(Turn turn)
    {
        var issues = IssuesFor(turn, turn.Player).ToList();
        var news = new Json { ["news"] = [.. issues.Select(issue => Describe(turn, issue.Article, issue.Time))] };
        return issues.Count > 0 ? news.Add(new Json { ["last_news"] = NumberOf(turn, issues) }) : news;
    }

    private static Json Describe(Turn turn, Article article, DateTime time)
    {
        var news = new Json
        {
            ["title"] = $"{article.Name}_title",
            ["description"] = $"{article.Name}_text",
            ["image"] = string.Format(Page, article.Name),
            ["published"] = turn.Now - time,
        };
        return article.Button is "-" ? news : news.Add(new Json { ["button_caption"] = article.Button, ["button_link"] = article.Link });
    }

    /// <summary>Later ones have higher numbers.</summary>
    private static int NumberOf(Turn turn, IEnumerable<(Article Article, DateTime Time)> issues) =>
        issues.Select(issue => (turn.DayOf(issue.Time) - FirstIssue).Days).DefaultIfEmpty(0).Max();

    private static IEnumerable<(Article Article, DateTime Time)> IssuesFor(Turn turn, Player player)
    {
        var (arrived, firstDay) = (player.Account.Arrived, turn.DayOf(player.Account.Arrived));
        return turn.Economy.Social.News.Values
            .Select(article => (Article: article, Day: article.Day > 0 ? firstDay.AddDays(article.Day - 1) : LastDayOf(turn, article.Event)))
            .Select(issue => (issue.Article, Time: turn.MomentOf(issue.Day)))
            .Where(issue => issue.Time > arrived && issue.Time <= turn.Now && issue.Time > turn.Now - Stays)
            .OrderByDescending(issue => issue.Time);
    }

    /// <summary>On which it began last.</summary>
    private static DateTime LastDayOf(Turn turn, NewsEvent what)
    {
        var today = turn.Today;
        var month = today.AddDays(1 - today.Day);
        return what switch
        {
            NewsEvent.MonthBegins => month,
            NewsEvent.QuarterBegins => month.AddMonths(-((month.Month - 1) % 3)),
            NewsEvent.WorldEventBegins => turn.WorldEventBegan,
            NewsEvent.Holidays => new DateTime(today.Year - (today is { Month: 12, Day: >= 20 } ? 0 : 1), 12, 20),
            _ => DateTime.UnixEpoch,
        };
    }
}

/// <param name="Name">Of its title, its text and its picture.</param>
/// <param name="Day">Of the player's life; 0 if it comes with an event.</param>
/// <param name="Button">What stands on the way to the link, if there is one.</param>
/// <param name="Link">A page that opens in the browser.</param>
public sealed record Article(string Name, int Day, NewsEvent Event, string Button, string Link)
{
    internal static Article Read(Row row) => new(
        row.Text("article"), row.Number("day"), row.OneOrNone<NewsEvent>("event") ?? NewsEvent.None, row.Text("button"), row.Text("link"));
}

public enum NewsEvent { None, MonthBegins, QuarterBegins, WorldEventBegins, Holidays }
