/// <summary>What happens to each corner and pixel. Textures come multiplied by their alpha, vertex colours don't.</summary>
static class PaintShader
{
    /// <summary>
    /// Program.Start fills placement with a scale in xy and an offset in zw. The locations must
    /// agree with those in Room.Load; this shader leaves 3 to 5 of the shared vertex unread.
    /// </summary>
    public const string PlainVertex = """
        #version 330
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 tint;
        uniform vec4 placement;
        out vec2 at;
        out vec4 light;

        void main()
        {
            gl_Position = vec4(position * placement.xy + placement.zw, 0.0, 1.0);
            at = uv;
            light = vec4(tint.rgb * tint.a, tint.a);
        }
        """;

    /// <summary>
    /// Both factors are multiplied by their alpha, so the product is too: half-covered white times
    /// red at alpha 0.5 gives (0.25, 0, 0, 0.25), as the blend mode expects.
    /// </summary>
    public const string PlainFragment = """
        #version 330
        in vec2 at;
        in vec4 light;
        uniform sampler2D drawing;
        out vec4 pixel;

        void main()
        {
            pixel = texture(drawing, at) * light;
        }
        """;

    /// <summary>
    /// Hands on three more attributes than the plain one. Of dark only the colour is used, of
    /// effect only the first two parts: r for grey, g for adding light.
    /// </summary>
    public const string Vertex = """
        #version 330
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec4 dark;
        layout(location = 4) in vec4 fill;
        layout(location = 5) in vec4 effect;
        uniform vec4 placement;
        out vec2 at;
        out vec4 light;
        out vec3 shade;
        out vec4 paint;
        out vec2 change;

        void main()
        {
            gl_Position = vec4(position * placement.xy + placement.zw, 0.0, 1.0);
            at = uv;
            light = vec4(tint.rgb * tint.a, tint.a);
            shade = dark.rgb;
            paint = fill;
            change = effect.rg;
        }
        """;

    /// <summary>
    /// An opaque texel of grey 0.5 gives half the tint plus half the dark colour. Greying comes
    /// before the fill, so the fill keeps its colour; it is multiplied by cover to stay in step
    /// with the alpha.
    /// </summary>
    public const string Fragment = """
        #version 330
        in vec2 at;
        in vec4 light;
        in vec3 shade;
        in vec4 paint;
        in vec2 change;
        uniform sampler2D drawing;
        out vec4 pixel;

        void main()
        {
            vec4 ink = texture(drawing, at);
            float cover = ink.a * light.a;
            // White becomes the tint, black the dark colour, everything else lies between.
            vec3 color = ink.rgb * light.rgb + (ink.a - ink.rgb) * shade * light.a;
            color = mix(color, vec3(dot(color, vec3(0.299, 0.587, 0.114))), change.r);
            color = mix(color, paint.rgb * cover, paint.a);
            // Without alpha nothing is covered: light is added.
            pixel = vec4(color, cover * (1.0 - change.g));
        }
        """;
}
