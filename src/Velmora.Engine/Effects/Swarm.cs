using System.Numerics;

namespace Velmora.Engine;

/// <summary>All particles of one picture: they are drawn with a single call.</summary>
internal sealed class Swarm
{
    private readonly KeptImage _image;
    private readonly float _imageSize;

    /// <summary>From the middle to the furthest corner, for a particle of size 1: however it is turned, it covers no more.</summary>
    private readonly float _radius;
    private Particle[] _particles = new Particle[4];
    private SKRect[] _pictures = [];
    private SKRotationScaleMatrix[] _places = [];
    private SKColor[] _colours = [];

    public Swarm(Look picture, double size, double scale)
    {
        Picture = picture;
        _imageSize = (float)size;
        _image = KeptImage.Of(picture, new SKSize(_imageSize, _imageSize), (float)scale);
        var (right, down) = (_image.Area.Right - _imageSize / 2, _image.Area.Bottom - _imageSize / 2);
        var (left, up) = (_imageSize / 2 - _image.Area.Left, _imageSize / 2 - _image.Area.Top);
        _radius = new Vector2(Math.Max(left, right), Math.Max(up, down)).Length() / _imageSize;
    }

    public Look Picture { get; }

    public int Count { get; private set; }

    public void Add(ParticleBurst burst, Random chance)
    {
        if (Count == _particles.Length)
        {
            Array.Resize(ref _particles, Count * 2);
        }

        var (sin, cos) = Math.SinCos(burst.Direction.Draw(chance) * Math.PI / 180);
        var (speed, distance) = (burst.Speed.Draw(chance), burst.Distance.Draw(chance));
        _particles[Count++] = new Particle
        {
            X = (float)(cos * distance),
            Y = (float)(-sin * distance),
            SpeedX = (float)(cos * speed),
            SpeedY = (float)(-sin * speed),
            Weight = (float)burst.Weight,
            Life = (float)burst.Life.Draw(chance),
            Size = (float)burst.Size.Draw(chance),
            EndSize = (float)burst.EndSize,
            Spin = (float)(burst.Spin.Draw(chance) * Math.PI / 180),
            Colour = burst.Colour,
        };
    }

    /// <summary>Returns what they cover.</summary>
    public SKRect Step(float seconds)
    {
        var reach = SKRect.Empty;
        for (var i = 0; i < Count;)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = _particles[--Count];
                continue;
            }

            particle.SpeedY += particle.Weight * seconds;
            particle.X += particle.SpeedX * seconds;
            particle.Y += particle.SpeedY * seconds;
            var half = particle.NowSize * _radius;
            reach = reach.With(new SKRect(
                particle.X - half, particle.Y - half, particle.X + half, particle.Y + half));
            i++;
        }

        Arrange();
        return reach;
    }

    public void Paint(SKCanvas canvas)
    {
        if (Count > 0)
        {
            canvas.DrawAtlas(
                _image.Image, _pictures, _places, _colours, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), null);
        }
    }

    private void Arrange()
    {
        if (_places.Length != _particles.Length)
        {
            _places = new SKRotationScaleMatrix[_particles.Length];
            _colours = new SKColor[_particles.Length];
            _pictures = new SKRect[_particles.Length];
            Array.Fill(_pictures, SKRect.Create(_image.Image.Width, _image.Image.Height));
        }

        var (middleX, middleY) = (_imageSize / 2 - _image.Area.Left, _imageSize / 2 - _image.Area.Top);
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            var share = particle.Age / particle.Life;
            _places[i] = SKRotationScaleMatrix.Create(
                particle.NowSize / _imageSize / _image.Scale,
                particle.Spin * particle.Age,
                particle.X,
                particle.Y,
                middleX * _image.Scale,
                middleY * _image.Scale);

            // It fades in the last third of its life.
            var rest = Math.Min(1, (1 - share) * 3);
            _colours[i] = particle.Colour.WithAlpha((byte)(particle.Colour.Alpha * rest));
        }

        // The rest of the arrays is drawn, too: as nothing.
        Array.Clear(_places, Count, _places.Length - Count);
    }

    private struct Particle
    {
        public float X;
        public float Y;
        public float SpeedX;
        public float SpeedY;
        public float Weight;
        public float Age;
        public float Life;
        public float Size;
        public float EndSize;
        public float Spin;
        public SKColor Colour;

        public readonly float NowSize => Size * (1 + (EndSize - 1) * Age / Life);
    }
}
