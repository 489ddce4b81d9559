using Microsoft.Xna.Framework.Graphics;

namespace Brivo.Runtime;

/// <summary>Draws worlds with the graphics card.</summary>
public sealed class Canvas : IDisposable
{
    private static readonly VertexDeclaration Format = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
        new VertexElement(16, VertexElementFormat.Color, VertexElementUsage.Color, 0)
    );

    private readonly Game game;
    private readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    private readonly Atlas atlas = new();
    private readonly DrawList list = new();
    private readonly Painter painter;
    private readonly Textures textures;

    /// <summary>Pieces from before there was a graphics card to take them.</summary>
    private readonly List<(Slot Slot, uint[] Pixels)> early = [];

    private Scene? scene;

    /// <summary>The next picture on the window is the first of a scene.</summary>
    private bool isNew;

    private SpriteEffect? effect;
    private DynamicVertexBuffer? corners;
    private IndexBuffer? triangles;

    /// <summary>Bytes of all pictures that lie on the graphics card.</summary>
    internal long TextureBytes => textures.Bytes;

    /// <param name="game">Its window needn't be open before the first picture is drawn.</param>
    public Canvas(Game game)
    {
        this.game = game;
        painter = new Painter(atlas, list);
        textures = new Textures(game);
        atlas.Mosaics.Settled = (slot, cell) => early.Add((slot, [.. cell.Pixels]));
    }

    /// <summary>Readies all that the world's next picture shows. On any thread, as long as no other draws.</summary>
    public void Prepare(World world, int width, int height) => Paint(world, width, height, share: 1);

    /// <summary>Draws the world onto the window.</summary>
    /// <param name="share">1 shows it after its last frame, 0 before it.</param>
    public void Draw(World world, float share = 1)
    {
        Fill(world, share);
        Show();
    }

    /// <summary>The game's own part of drawing: finds out what is to be seen, and hands it to the graphics card.</summary>
    internal void Fill(World world, float share)
    {
        var device = game.GraphicsDevice;
        var screen = device.PresentationParameters;
        if (atlas.Sheets.Filled == null)
        {
            (atlas.Sheets.Filled, atlas.Mosaics.Settled) = (Upload, (slot, cell) => Upload(slot, cell.Pixels));
            early.ForEach(one => Upload(one.Slot, one.Pixels));
            early.Clear();
        }
        Paint(world, screen.BackBufferWidth, screen.BackBufferHeight, share);
        Upload(device);
        textures.Collect();
        if (isNew)
            textures.Prepare();
        isNew = false;
    }

    /// <summary>The graphics card's part.</summary>
    internal void Show()
    {
        var device = game.GraphicsDevice;
        effect ??= new SpriteEffect(device);
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = clipped;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.Clear(list.Background);
        device.SetVertexBuffer(corners);
        device.Indices = triangles;
        effect.CurrentTechnique.Passes[0].Apply();
        foreach (var batch in list.Batches)
        {
            device.ScissorRectangle = batch.Clip;
            device.Textures[0] = textures.Of(batch.Surface);
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, batch.First * 6, batch.Count * 2);
        }
    }

    /// <summary>What the window shows, row by row from the top.</summary>
    public Color[] Shoot()
    {
        var pixels = new Color[list.Width * list.Height];
        game.GraphicsDevice.GetBackBufferData(pixels);
        return pixels;
    }

    /// <summary>Writes what the window shows to a PNG file.</summary>
    public void Save(string path) => Film.Write(Shoot(), list.Width, list.Height, path);

    public void Dispose()
    {
        textures.Dispose();
        corners?.Dispose();
        triangles?.Dispose();
        clipped.Dispose();
        effect?.Dispose();
        atlas.Dispose();
    }

    /// <summary>A scene's first picture is complete, however long it takes; from then on the play doesn't wait.</summary>
    private void Paint(World world, int width, int height, float share)
    {
        atlas.Patience.Most = Patience.Moment;
        if (scene != world.Scenes.Current)
        {
            scene = world.Scenes.Current;
            isNew = true;
            atlas.Patience.Most = TimeSpan.MaxValue;
            atlas.Renew();
            textures.Collect();
        }
        painter.Paint(world, width, height, share);
    }

    private void Upload(GraphicsDevice device)
    {
        foreach (var sheet in atlas.Sheets.All)
            if (sheet.Pixels != null)
                Upload(sheet);
        if (list.Quads == 0)
            return;
        if (corners == null || corners.VertexCount < list.Buffer.Length)
        {
            corners?.Dispose();
            triangles?.Dispose();
            corners = new DynamicVertexBuffer(device, Format, list.Buffer.Length, BufferUsage.WriteOnly);
            triangles = new IndexBuffer(device, IndexElementSize.ThirtyTwoBits, list.Buffer.Length / 4 * 6, BufferUsage.WriteOnly);
            var order = new int[triangles.IndexCount];
            for (var i = 0; i < order.Length; i++)
                order[i] = i / 6 * 4 + DrawList.Triangles[i % 6];
            triangles.SetData(order);
        }
        corners.SetData(list.Buffer, 0, list.Quads * 4, SetDataOptions.Discard);
    }

    private void Upload(Slot slot, uint[] pixels) => textures.Of(slot.Rack).SetData(0, slot.Area, pixels, 0, pixels.Length);

    private void Upload(Sheet sheet)
    {
        // Whole rows lie one behind the other.
        var rows = new Rectangle(0, sheet.Fresh.Top, PixelSurface.Side, sheet.Fresh.Height);
        if (rows.Height > 0)
            textures.Of(sheet).SetData(0, rows, sheet.Pixels, rows.Top * rows.Width, rows.Height * rows.Width);
        sheet.Fresh = default;
        if (sheet.Full)
            atlas.Sheets.Spare = sheet.LetGo();
    }
}
