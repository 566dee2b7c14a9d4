/*
 * Checks when a painted texture runs its painter: not on creation, once for a look at its pixels,
 * and again after Forget, unless its pixels were written by hand.
 */
using SkiaSharp;

namespace Engine.Tests.Rendering;

public sealed class TextureTests
{
    [Fact]
    public void A_painted_texture_holds_pixels_only_from_the_first_look_until_the_card_has_them()
    {
        var paintings = 0;
        var texture = Texture.Painted(8, 8, canvas =>
        {
            paintings++;
            canvas.Clear(SKColors.Red);
        });
        Assert.Equal(0, paintings);

        // An 8 by 8 texture has copies of 4, 2 and 1. Reading copies and pixels in one look must
        // paint only once.
        for (var look = 1; look <= 2; look++)
        {
            Assert.Equal(3, texture.SmallerCopies.Count);
            Assert.Equal(Color.Hex(0xFF0000).Packed, texture.Pixels[^1]);
            Assert.Equal(look, paintings);
            texture.Forget();
        }
    }

    [Fact]
    public void What_was_written_to_a_texture_is_never_painted_over()
    {
        var texture = Texture.Painted(2, 2, static canvas => canvas.Clear(SKColors.Red));
        texture.Pixels[0] = 5;
        texture.Changed();

        texture.Forget();

        Assert.Equal(5u, texture.Pixels[0]);
    }
}
