using Platform.Graphics;
using Platform.Ui;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Draws the engine's world through all its cameras, textures first, then the window.</summary>
internal sealed unsafe class WorldPainter
{
    /// <summary>For new meshes and textures in each picture that is drawn behind a cover.</summary>
    const float BackstageMilliseconds = 6;
    const int BackstagePixels = 600_000;

    /// <summary>Pictures in a row. A slow computer has to get on with it, too.</summary>
    const int MostPostponed = 2;

    readonly SceneLight light = new();
    readonly ShadowMap shadows = new();
    readonly SolidDepth solids = new();
    readonly MeshStore meshes = new();
    readonly PictureMemory memory = new();
    readonly GlObject noCorners = new(GlKind.VertexArray);
    readonly CanvasPainter canvases = new();
    readonly FinishPainter finish = new();
    readonly ScenePass sunPass, cameraPass = new();
    readonly SurfaceBrush brush;
    readonly StaticPainter statics;
    readonly MoverPainter movers;
    readonly QuadPainter quads;
    readonly RoomSurround surround;
    readonly HouseSection section;
    readonly SkyPainter sky;
    readonly Foresight foresight;

    /// <summary>
    /// Where the world is drawn while nobody can see it, only to bring everything to the card. What is drawn right into the window
    /// otherwise has a corner there as small as this: drivers prepare themselves anew for every kind of picture.
    /// </summary>
    readonly RenderTarget backstage = new(64, 36, 1);
    RenderTarget? world;
    bool isBehindCover;
    int picture, shadowsDrawnFor, unreadyBefore, postponed;

    public WorldPainter()
    {
        sunPass = new() { IsShadow = true, Volume = shadows.Volume };
        brush = new(light, shadows, solids);
        statics = new(brush, meshes);
        movers = new(brush, meshes, memory);
        quads = new(brush, memory, solids);
        surround = new(quads);
        section = new(quads);
        sky = new(light);
        foresight = new(meshes);
        RenderTexture.ReadBack = texture => RenderTarget.Of(texture).Read(texture.Pixels);
    }

    /// <param name="isLate">The game took long for its step. What nobody sees can wait for the next picture then.</param>
    public void Draw(bool isLate = false)
    {
        // What Raylib has gathered belongs under the world, not over it.
        Raylib_cs.Rlgl.DrawRenderBatchActive();
        var isCovered = CanvasWorld.IsWorldCovered;
        postponed = isLate && isCovered && postponed < MostPostponed ? postponed + 1 : 0;
        try
        {
            if (postponed > 0)
                // Not even known yet, so the cover stays.
                RenderStatistics.Unready = Math.Max(1, RenderStatistics.Unready);
            else
                DrawWorld(isCovered);
            Begin(null);
            canvases.DrawScreen();
        }
        finally
        {
            HandBack();
        }
        // Nothing more to wait for; the game may go on meanwhile.
        GL.Flush();
    }

    void DrawWorld(bool isCovered)
    {
        GlObject.FreeLost();
        memory.BeginPicture();
        picture = memory.Picture;
        (RenderStatistics.DrawCalls, RenderStatistics.Triangles, RenderStatistics.Unready) = (0, 0, 0);
        // A script finds everything ready in the first picture.
        statics.MostMilliseconds = !isCovered ? null : Time.IsScripted ? float.MaxValue : BackstageMilliseconds;
        GpuTexture.PixelsLeft = isCovered && !Time.IsScripted ? BackstagePixels : int.MaxValue;

        var main = MainView;
        light.Update(main?.Eye ?? default);
        var shadowed = main is not null && QualitySettings.ShadowDistance > 0 && light.Sunlight != Vector4.Zero;
        // Behind a cover, what throws shadows and what is seen take turns.
        var sunsTurn = isCovered ? picture % 2 == 0 : !(WasDrawnJustNow(shadowsDrawnFor) && AnyTextureIsDue);
        if (shadowed && sunsTurn)
            DrawShadows(main!);

        var effects = FinishPainter.Effects;
        var direct = !effects.Exists()
            && Screen.Height <= QualitySettings.MostLines && QualitySettings.Samples <= 1 && !QualitySettings.SmoothsEdges;
        var target = direct ? null : isCovered ? backstage : WorldTarget();
        isBehindCover = isCovered;
        Begin(target);
        GL.ClearColor(0, 0, 0, 1);
        GL.Clear(ColorBit);
        if (!isCovered || !sunsTurn)
            foreach (var view in RenderWorld.Views)
                if (view.Camera.target is not { } texture)
                    DrawView(view, target, shadowed);
                else if (RenderTarget.Of(texture) is var own && !WasDrawnJustNow(own.DrawnFor))
                {
                    DrawView(view, own, shadowed);
                    own.DrawnFor = picture;
                }
        target?.End();
        if (main is not null)
            foresight.Look(main, statics.MostMilliseconds);
        isBehindCover = false;
        // Shadows and views take turns: only when neither of two pictures lacked anything is all there.
        if (isCovered)
            (unreadyBefore, RenderStatistics.Unready) = (RenderStatistics.Unready, RenderStatistics.Unready + unreadyBefore);
        else if (target is not null)
        {
            Begin(null);
            finish.Draw(target, effects, noCorners);
        }
    }

    static CameraView? MainView
    {
        get
        {
            foreach (var view in RenderWorld.Views)
                if (view.Camera.target is null && !view.Camera.orthographic)
                    return view;
            return null;
        }
    }

    bool AnyTextureIsDue
    {
        get
        {
            foreach (var view in RenderWorld.Views)
                if (view.Camera.target is { } texture && !WasDrawnJustNow(RenderTarget.Of(texture).DrawnFor))
                    return true;
            return false;
        }
    }

    /// <summary>It is good enough for this picture too, where shadows and textures take turns.</summary>
    bool WasDrawnJustNow(int drawnFor) => QualitySettings.TakesTurns && drawnFor == picture - 1;

    void DrawShadows(CameraView main)
    {
        shadowsDrawnFor = picture;
        (sunPass.View, sunPass.SunForward) = (main, light.SunForward);
        shadows.Begin(main, light.SunForward);
        brush.Begin(sunPass, false);
        statics.Draw(sunPass);
        movers.Collect(sunPass);
        movers.DrawSolid();
    }

    void DrawView(CameraView view, RenderTarget? target, bool shadowed)
    {
        (cameraPass.View, cameraPass.Volume, cameraPass.SunForward) = (view, view.Volume, light.SunForward);
        cameraPass.Size = target is null ? WindowSize : (target.Width, target.Height);
        Begin(target);
        GL.DepthMask(1);
        var clear = view.Camera.clear;
        if (clear == CameraClear.Color)
        {
            var color = view.Camera.background;
            GL.ClearColor(color.R, color.G, color.B, color.A);
            GL.Clear(ColorBit | DepthBit);
        }
        else if (clear != CameraClear.Nothing)
            GL.Clear(DepthBit);

        if (view.Camera.Room is { } room)
        {
            brush.Begin(cameraPass, shadowed, isWhole: true);
            surround.Draw(room, cameraPass.View);
        }
        else if (view.Camera.Foot is { } foot && view.Camera.Cut is { } cut)
        {
            brush.Begin(cameraPass, shadowed, isWhole: true);
            section.Draw(foot, cut.Floor, cameraPass.View);
        }
        brush.Begin(cameraPass, shadowed);
        statics.Draw(cameraPass);
        // The card begins with these while the rest is put together.
        GL.Flush();
        movers.Collect(cameraPass);
        movers.DrawSolid();
        if (clear == CameraClear.Sky)
            sky.Draw(cameraPass, noCorners);
        brush.Begin(cameraPass, shadowed);
        movers.DrawBlending();
        quads.Draw(cameraPass);
        canvases.DrawWorld(cameraPass.ToPicture, view.Camera.cullingMask);
    }

    RenderTarget WorldTarget()
    {
        var height = Math.Min(Screen.Height, QualitySettings.MostLines);
        var width = Screen.Width * height / Screen.Height;
        if (world is null || (world.Width, world.Height, world.Samples) != (width, height, QualitySettings.Samples))
        {
            // Else there would be one for each size while somebody pulls at the window.
            world?.Free();
            world = new(width, height, QualitySettings.Samples);
        }
        return world;
    }

    (int Width, int Height) WindowSize =>
        isBehindCover ? (backstage.Width, backstage.Height) : (Screen.Width, Screen.Height);

    /// <summary>Null is the window.</summary>
    void Begin(RenderTarget? target)
    {
        if (target is not null)
        {
            target.Begin();
            return;
        }
        GL.BindFramebuffer(Framebuffer, 0);
        var (width, height) = WindowSize;
        GL.Viewport(0, 0, width, height);
    }

    /// <summary>Raylib remembers what it set itself, and finds the card as it left it, also after half a picture.</summary>
    void HandBack()
    {
        isBehindCover = false;
        Begin(null);
        GL.UseProgram(0);
        GL.BindVertexArray(0);
        GL.BindBuffer(ArrayBuffer, 0);
        GL.BindTexture(Texture2D, 0);
        GL.Disable(DepthTest);
        GL.Disable(CullFaces);
        GL.Disable(OffsetFill);
        GL.DepthMask(1);
        GL.CullFace(Back);
        GL.Enable(Blending);
        GL.BlendFunc(SourceAlpha, OneMinusSourceAlpha);
    }
}
