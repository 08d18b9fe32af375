using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>
/// The one shader that draws everything. Each vertex has two colours: what white in the texture becomes, and what black becomes.
/// So tints, two-coloured patterns, flashes and silhouettes all use the same shader at no extra cost. The alpha of the second
/// colour is how strongly lights affect it.
/// </summary>
internal sealed class SpriteShader : IDisposable
{
    private const string Corners = """
        attribute vec4 position;
        attribute vec4 color;
        attribute vec4 dark;
        attribute vec4 coordinate;
        uniform vec4 view;
        uniform vec4 posFixup;
        varying vec4 lightColor;
        varying vec4 darkColor;
        varying vec2 place;
        varying vec2 placeOnScreen;
        varying vec2 pictureSize;

        void main()
        {
            gl_Position = vec4(position.xy * view.xy - 1.0, 0.0, 1.0);
            gl_Position.y *= posFixup.y;
            gl_Position.xy += posFixup.zw;
            lightColor = color;
            darkColor = dark;
            place = coordinate.xy;
            pictureSize = view.zw;
            placeOnScreen = gl_Position.xy * 0.5 + 0.5;
        }
        """;

    private const string Inputs = """
        uniform sampler2D picture;
        uniform sampler2D lights;
        varying vec4 lightColor;
        varying vec4 darkColor;
        varying vec2 place;
        varying vec2 placeOnScreen;
        varying vec2 pictureSize;

        vec4 colorAt(vec2 place)
        {
            vec4 dot = texture2D(picture, place);
            vec3 color = dot.rgb * lightColor.rgb + (dot.a - dot.rgb) * darkColor.rgb;
            return vec4(color, dot.a) * lightColor.a;
        }

        """;

    private const string Plain = Inputs + """
        void main()
        {
            gl_FragColor = colorAt(place);
        }
        """;

    /// <summary>
    /// Blends neighbouring dots only in the screen pixel in which they meet, so that dots of a pixel and a half look equally large.
    /// Needs a linear sampler.
    /// </summary>
    private const string Smooth = Inputs + """
        void main()
        {
            vec2 dots = place * pictureSize;
            vec2 seam = floor(dots + 0.5);
            vec2 pixels = (dots - seam) / max(fwidth(dots), 0.0001);
            gl_FragColor = colorAt((seam + clamp(pixels, -0.5, 0.5)) / pictureSize);
        }
        """;

    private const string Lit = Inputs + """
        void main()
        {
            vec4 color = colorAt(place);
            vec3 light = texture2D(lights, placeOnScreen).rgb;
            gl_FragColor = vec4(color.rgb * mix(vec3(1.0), light, darkColor.a), color.a);
        }
        """;

    /// <summary>A round light: full up to the inner radius, which is passed in the second colour's red channel, then falling off in steps.</summary>
    private const string Lamp = Inputs + """
        void main()
        {
            float strength = clamp((1.0 - length(place)) / (1.0 - darkColor.r), 0.0, 1.0);
            gl_FragColor = vec4(lightColor.rgb * ceil(strength * 5.0) / 5.0, 1.0);
        }
        """;

    private readonly Effect _effect;
    private readonly EffectParameter _view;
    private readonly EffectParameter _lights;

    public SpriteShader(GraphicsDevice device)
    {
        _effect = new Effect(device, EffectFile.Pack(
            Corners,
            (nameof(Plain), Plain, ["picture"]),
            (nameof(Smooth), Smooth, ["picture"]),
            (nameof(Lit), Lit, ["picture", "lights"]),
            (nameof(Lamp), Lamp, [])));
        _view = _effect.Parameters["view"];
        _lights = _effect.Parameters["lights"];
    }

    /// <summary>Sets up unlit drawing into a view of <paramref name="size"/> pixels, with the origin at its lower left.</summary>
    public void UsePlain(Point size) => Use(nameof(Plain), size);

    /// <summary>Sets up unlit drawing of a picture of <paramref name="pictureSize"/> pixels at a scale that is no whole number.</summary>
    public void UseSmooth(Point size, Point pictureSize) => Use(nameof(Smooth), size, pictureSize);

    public void UseLit(Point size, Texture2D lights)
    {
        _lights.SetValue(lights);
        Use(nameof(Lit), size);
    }

    public void UseLamps(Point size) => Use(nameof(Lamp), size);

    public void Dispose() => _effect.Dispose();

    private void Use(string technique, Point size, Point pictureSize = default)
    {
        _view.SetValue(new Microsoft.Xna.Framework.Vector4(2f / size.X, 2f / size.Y, pictureSize.X, pictureSize.Y));
        _effect.CurrentTechnique = _effect.Techniques[technique];
        _effect.CurrentTechnique.Passes[0].Apply();
    }
}
