namespace Engine.Rendering;

/// <summary>What one camera cannot see because occluders stand before it, worked out on a coarse grid over the picture.</summary>
internal sealed class HiddenSpace
{
    const int Columns = 160, Rows = 90;

    /// <summary>In metres. What stands farther away covers too little to be worth the work.</summary>
    const float FarthestOccluder = 350;

    /// <summary>The sides of a box that look outwards, as corners of an <see cref="Occluder"/>, around each side.</summary>
    static readonly byte[] sides = [0, 2, 3, 1, 4, 5, 7, 6, 0, 1, 5, 4, 2, 6, 7, 3, 0, 4, 6, 2, 1, 3, 7, 5];

    /// <summary>
    /// Of the nearest occluder that covers a cell: one by its distance ahead. 0 where one sees into the distance.
    /// </summary>
    readonly float[] nearness = new float[Columns * Rows];

    Matrix4x4 toGrid;
    Vector3 eye, firstRay, rayStepX, rayStepY;
    float near;
    bool hidesAnything;

    public void Update(CameraView view)
    {
        hidesAnything = false;
        if (view.Camera.orthographic || RenderWorld.Occluders.Count == 0)
            return;
        Array.Clear(nearness);
        AimAt(view);
        foreach (var occluder in RenderWorld.Occluders)
        {
            occluder.Update();
            if (occluder.Bounds.Distance(eye) < FarthestOccluder && view.Volume.Sees(occluder.Bounds)
                && view.Camera.Cut?.Opens(occluder.Corners, eye) != true)
                Draw(occluder.Corners);
        }
    }

    public bool Covers(in Bounds bounds)
    {
        if (!hidesAnything)
            return false;
        var (least, most, nearest) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), 0f);
        for (var corner = 0; corner < 8; corner++)
        {
            var point = Vector4.Transform(new Vector4(
                (corner & 1) == 0 ? bounds.Min.X : bounds.Max.X,
                (corner & 2) == 0 ? bounds.Min.Y : bounds.Max.Y,
                (corner & 4) == 0 ? bounds.Min.Z : bounds.Max.Z, 1), toGrid);
            // Also for bounds without an end.
            if (!(point.W > near) || !float.IsFinite(point.W))
                return false;
            var place = new Vector2(point.X, point.Y) / point.W;
            (least, most, nearest) = (Vector2.Min(least, place), Vector2.Max(most, place), MathF.Max(nearest, 1 / point.W));
        }
        // One cell more all round makes up for cells that an occluder covers only half.
        var (left, right) = (Math.Max(0, (int)least.X - 1), Math.Min(Columns, (int)most.X + 2));
        var (bottom, top) = (Math.Max(0, (int)least.Y - 1), Math.Min(Rows, (int)most.Y + 2));
        for (var row = bottom; row < top; row++)
            foreach (var cell in nearness.AsSpan(row * Columns + left, Math.Max(0, right - left)))
                if (cell <= nearest)
                    return false;
        return true;
    }

    void AimAt(CameraView view)
    {
        var (camera, axes) = (view.Camera, view.Camera.Transform);
        (eye, near) = (view.Eye, camera.nearClip);
        toGrid = view.Volume.ToPicture
            * Matrix4x4.CreateScale(Columns / 2f, Rows / 2f, 1)
            * new Matrix4x4(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, Columns / 2f, Rows / 2f, 0, 1);
        var (right, up) = (axes.Right * (camera.HalfHeight * camera.Aspect), axes.Up * camera.HalfHeight);
        (firstRay, rayStepX, rayStepY) = (axes.Forward - right - up, right * (2f / Columns), up * (2f / Rows));
    }

    void Draw(ReadOnlySpan<Vector3> corners)
    {
        Span<Vector3> outline = stackalloc Vector3[5];
        for (var side = 0; side < sides.Length; side += 4)
        {
            var (a, b, c) = (corners[sides[side]], corners[sides[side + 1]], corners[sides[side + 2]]);
            var outwards = Vector3.Cross(b - a, c - a);
            var distance = Vector3.Dot(outwards, a - eye);
            if (distance >= 0)
                continue;
            var count = Clip(corners, sides.AsSpan(side, 4), outline);
            if (count >= 3)
                Fill(outline[..count], outwards / distance);
        }
    }

    /// <summary>Onto the grid, without what lies behind the eye. Z is the distance ahead.</summary>
    int Clip(ReadOnlySpan<Vector3> corners, ReadOnlySpan<byte> side, Span<Vector3> outline)
    {
        var count = 0;
        var last = Vector4.Transform(corners[side[3]], toGrid);
        foreach (var corner in side)
        {
            var next = Vector4.Transform(corners[corner], toGrid);
            if (next.W > near != last.W > near)
                Add(Vector4.Lerp(last, next, (near - last.W) / (next.W - last.W)), outline);
            if (next.W > near)
                Add(next, outline);
            last = next;
        }
        return count;

        void Add(Vector4 point, Span<Vector3> outline) => outline[count++] = new(point.X / point.W, point.Y / point.W, point.W);
    }

    /// <param name="plane">Its product with a ray through the picture, one metre deep, is the nearness there.</param>
    void Fill(ReadOnlySpan<Vector3> outline, Vector3 plane)
    {
        const float Overlap = 0.01f;
        var (least, most) = (float.MaxValue, float.MinValue);
        foreach (var corner in outline)
            (least, most) = (MathF.Min(least, corner.Y), MathF.Max(most, corner.Y));
        var (stepX, stepY) = (Vector3.Dot(plane, rayStepX), Vector3.Dot(plane, rayStepY));
        // At the farthest point of the first cell.
        var first = Vector3.Dot(plane, firstRay) + (stepX + stepY - MathF.Abs(stepX) - MathF.Abs(stepY)) / 2;

        var end = Math.Min(Rows, (int)MathF.Floor(MathF.Min(most, Rows) + 0.5f + Overlap));
        for (var row = Math.Max(0, (int)MathF.Ceiling(MathF.Max(least, 0) - 0.5f - Overlap)); row < end; row++)
        {
            var (left, right) = Span(outline, row + 0.5f);
            var from = (int)MathF.Ceiling(Math.Clamp(left, 0, Columns) - 0.5f - Overlap);
            var to = Math.Min(Columns, (int)MathF.Floor(Math.Clamp(right, 0, Columns) + 0.5f + Overlap));
            var value = first + row * stepY;
            for (var column = Math.Max(0, from); column < to; column++)
            {
                ref var cell = ref nearness[row * Columns + column];
                cell = MathF.Max(cell, value + column * stepX);
            }
            hidesAnything |= to > from;
        }
    }

    /// <summary>Where a row enters and leaves the outline.</summary>
    static (float Left, float Right) Span(ReadOnlySpan<Vector3> outline, float y)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        var a = outline[^1];
        foreach (var b in outline)
        {
            if (a.Y <= y != b.Y <= y)
            {
                var x = a.X + (b.X - a.X) * (y - a.Y) / (b.Y - a.Y);
                (left, right) = (MathF.Min(left, x), MathF.Max(right, x));
            }
            a = b;
        }
        return (left, right);
    }
}
