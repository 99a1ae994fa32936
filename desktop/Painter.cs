/*
 * Paints a whole picture with raylib's low-level calls. Paint clears the window, brings textures
 * up to date, copies the vertices and indices into one Room, and then draws each command's range
 * of indices in list order, setting target, shader, clip and texture before it. Commands for the
 * Sheet go into an off-screen texture, which SheetOnPicture commands then draw onto the window.
 * Room and sheet are kept from picture to picture and replaced when they don't fit. The graphics
 * context must exist before a Painter is made.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

/// <summary>Paints a draw list: one vertex buffer, and one call for each command.</summary>
sealed unsafe class Painter
{
    readonly Program plain = new(PaintShader.PlainVertex, PaintShader.PlainFragment);
    readonly Program full = new(PaintShader.Vertex, PaintShader.Fragment);
    /// <summary>
    /// Zero throughout until the first Send, so the first vertices find it too small.
    /// </summary>
    Room room;
    RenderTexture2D sheet;

    public Painter()
    {
        // Triangles show whichever way they are wound, and without a depth test later commands lie
        // over earlier ones.
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
    }

    public void Paint(DrawList picture)
    {
        var background = (Color32)picture.Background;
        Rlgl.Viewport(0, 0, (int)Screen.Width, (int)Screen.Height);
        Rlgl.ClearColor(background.R, background.G, background.B, 255);
        Rlgl.ClearScreenBuffers();
        TextureStore.Tidy();
        if (picture.Commands.Count == 0) return;

        TextureStore.SendNews(picture);
        Send(picture);
        // Colours arrive multiplied by their alpha.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.ActiveTextureSlot(0);
        // Null makes the first command start its shader, which also gives it this picture's view.
        Program? running = null;
        var target = DrawTarget.Picture;
        foreach (var command in picture.Commands)
        {
            // Comes before SetClip, because Aim switches clipping off. Neighbouring Sheet commands
            // share one clearing; coming back to the sheet from another target clears it again.
            if (command.Target != target) Aim(target = command.Target);
            var needed = command.Plain ? plain : full;
            if (needed != running) (running = needed).Start(picture.View);
            SetClip(command.Clip, picture.View);
            Rlgl.EnableTexture(target == DrawTarget.SheetOnPicture ? sheet.Texture.Id : TextureStore.Sent(command.Texture));
            Gl.DrawTriangles(command.FirstIndex, command.IndexCount);
        }
        // Clearing obeys the scissor, so a clip left on would cut the next picture's background.
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
    }

    void Aim(DrawTarget target)
    {
        // Picture and SheetOnPicture both go to the window.
        if (target != DrawTarget.Sheet)
        {
            Rlgl.DisableFramebuffer();
            return;
        }
        var (width, height) = ((int)Screen.Width, (int)Screen.Height);
        // The sheet is as large as the screen, so viewport and clips hold for both. An unused
        // sheet has size 0 and is loaded here.
        if (sheet.Texture.Width != width || sheet.Texture.Height != height)
        {
            if (sheet.Id != 0) Raylib.UnloadRenderTexture(sheet);
            sheet = Raylib.LoadRenderTexture(width, height);
        }
        Rlgl.EnableFramebuffer(sheet.Id);
        Rlgl.DisableScissorTest();
        // Transparent, so that the undrawn parts leave the window as it is.
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    static void SetClip(Rect? clip, in Rect view)
    {
        if (clip is not { } area)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        // With a view 640 wide from 0 on a screen of 1280, an area from 10 to 20 becomes left 20,
        // width 20.
        var toPixels = Screen.Size / view.Size;
        var min = (area.Min - view.Min) * toPixels;
        var max = (area.Max - view.Min) * toPixels;
        var (left, bottom) = ((int)MathF.Round(min.X), (int)MathF.Round(min.Y));
        Rlgl.EnableScissorTest();
        // Edges are rounded, not sizes, so areas that touch leave no gap. An area turned inside
        // out becomes empty, since OpenGL refuses negative sizes.
        Rlgl.Scissor(left, bottom, Math.Max(0, (int)MathF.Round(max.X) - left), Math.Max(0, (int)MathF.Round(max.Y) - bottom));
    }

    void Send(DrawList picture)
    {
        // Twice the need is loaded, so a list that grows a little each frame doesn't reload each
        // time: 1000 vertices make room for 2000.
        if (picture.Vertices.Length > room.Vertices || picture.Indices.Length > room.Indices)
        {
            room.Unload();
            room = Room.Load(picture.Vertices.Length * 2, picture.Indices.Length * 2);
        }
        // The index buffer's binding belongs to the vertex array, so this one must be bound before
        // the upload and the drawing.
        Rlgl.EnableVertexArray(room.Layout);
        fixed (Vertex* vertices = picture.Vertices)
            Rlgl.UpdateVertexBuffer(room.VertexBuffer, vertices, picture.Vertices.Length * sizeof(Vertex), 0);
        fixed (int* indices = picture.Indices)
            Rlgl.UpdateVertexBufferElements(room.IndexBuffer, indices, picture.Indices.Length * sizeof(int), 0);
    }

    sealed class Program(string vertex, string fragment)
    {
        readonly Shader shader = Raylib.LoadShaderFromMemory(vertex, fragment);

        public void Start(in Rect view)
        {
            // Maps the view to -1 to 1. For a width of 100 around 50 the scale is 0.02 and the
            // offset -1, so 0 lands on -1 and 100 on 1.
            var scale = new Vector2(2) / view.Size;
            var toView = new Vector4(scale, -view.Center.X * scale.X, -view.Center.Y * scale.Y);
            Rlgl.EnableShader(shader.Id);
            Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, "placement"), &toView, ShaderUniformDataType.Vec4);
        }
    }

    /// <summary>Room on the graphics card for so many vertices and indices.</summary>
    readonly record struct Room(uint Layout, uint VertexBuffer, uint IndexBuffer, int Vertices, int Indices)
    {
        const int Float = 0x1406, Byte = 0x1401;

        public static Room Load(int vertices, int indices)
        {
            // The vertex array records the attributes and the index buffer, and each attribute
            // refers to the vertex buffer bound at that moment. So the order is array, vertex
            // buffer, attributes.
            var layout = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(layout);
            var vertexBuffer = Rlgl.LoadVertexBuffer(null, vertices * sizeof(Vertex), true);
            Attribute(0, 2, Float, nameof(Vertex.Position));
            Attribute(1, 2, Float, nameof(Vertex.Uv));
            Attribute(2, 4, Byte, nameof(Vertex.Tint));
            Attribute(3, 4, Byte, nameof(Vertex.Dark));
            Attribute(4, 4, Byte, nameof(Vertex.Fill));
            Attribute(5, 4, Byte, nameof(Vertex.Effect));
            var indexBuffer = Rlgl.LoadVertexBufferElement(null, indices * sizeof(int), true);
            return new Room(layout, vertexBuffer, indexBuffer, vertices, indices);
        }

        public void Unload()
        {
            // A Room that was never loaded has nothing to free.
            if (Layout == 0) return;
            Rlgl.UnloadVertexArray(Layout);
            Rlgl.UnloadVertexBuffer(VertexBuffer);
            Rlgl.UnloadVertexBuffer(IndexBuffer);
        }

        static void Attribute(uint location, int parts, int type, string field)
        {
            // Bytes are normalised, so 255 reaches the shader as 1.0. Stride and offsets come from
            // Vertex itself; a new field there needs its own Attribute call to be read.
            Rlgl.SetVertexAttribute(location, parts, type, type == Byte, sizeof(Vertex), (int)Marshal.OffsetOf<Vertex>(field));
            Rlgl.EnableVertexAttribute(location);
        }
    }
}
