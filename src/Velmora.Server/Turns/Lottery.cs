namespace Velmora.Server.Turns;

internal static class Lottery
{
    extension(Random chance)
    {
        public bool Hits(double percent) => chance.NextDouble() * 100 < percent;

        /// <summary>One of them, the more likely the higher its weight.</summary>
        public T Draw<T>(IEnumerable<T> all, Func<T, double> weight)
        {
            var choices = all.Select(one => (One: one, Weight: weight(one))).Where(choice => choice.Weight > 0).ToList();
            var ticket = chance.NextDouble() * choices.Sum(choice => choice.Weight);
            return choices.Find(choice => (ticket -= choice.Weight) < 0) is { Weight: > 0 } drawn ? drawn.One : choices[^1].One;
        }

        public T Draw<T>(IReadOnlyList<T> all) => all[chance.Next(all.Count)];
    }
}
