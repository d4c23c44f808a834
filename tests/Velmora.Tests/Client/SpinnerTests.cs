using Velmora.Managers;

namespace Velmora.Tests;

public sealed class SpinnerTests
{
    /// <summary>However long the answer took: no jerk, the same time to the end, and exactly there.</summary>
    [Theory]
    [InlineData(1 / 60.0, 1.3)]
    [InlineData(1 / 144.0, 3)]
    [InlineData(1 / 23.0, 2.2)]
    public void StopsExactlyWhereItIsTold(double frame, double softness)
    {
        var stage = new Stage(new TestDevice(), width: 1000, height: 1000);
        var drum = stage.Scenes.Add(new EmptyScene()).Add(new Drum(300, [new Node(), new Node()]) { TopSpeed = 600 });
        for (var target = 0; target < 360; target += 15)
        {
            drum.Spin();
            var (told, angle) = (1 + target / 77.0, drum.Angle);
            for (var time = 0.0; time < told + 2; time += frame)
            {
                if (time < told && time + frame >= told)
                {
                    drum.Run(drum.C_StopOn(target, p_seconds: 2, softness));
                }

                stage.Step(frame);
                Assert.True(drum.Speed == 0 || drum.Angle - angle is >= 0 and var step && step < 601 * frame, $"{angle} to {drum.Angle}");
                angle = drum.Angle;
            }

            stage.Step(frame);
            Assert.Equal((target, 0), (drum.Angle, drum.Speed));
        }
    }
}
