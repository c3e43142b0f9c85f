#include "Screen.hpp"

#include "engine/drawing/RichText.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/storage/Files.hpp"

using namespace engine;

namespace {

class Words : public Screen {
protected:
    Text& Write(std::string words, Vector2 room = {100, 100}) {
        Text& text = AddRect({0, 0}, room).AddComponent<Text>();
        text.SetText(std::move(words));
        text.SetFontSize(20);
        return text;
    }
};

TEST_F(Words, HaveASharpFaceInsideTheirOutline) {
    Text& text = Write("I");
    text.SetFontSize(100);
    text.SetOutlineColor(Blue);
    text.SetOutlineWidth(0.1f);
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#ffffff");
    int left = 0;
    while (At(left, 0) == "#ffffff")
        --left;
    EXPECT_EQ(At(left - 5, 0), "#0000ff");
    EXPECT_EQ(At(left - 14, 0), "#000000");
}

TEST_F(Words, CountNoTags) {
    Text& text = Write("<color=#00ff00>I</color>I <b>2 < 3</b>");
    EXPECT_EQ(text.CharacterCount(), 8);
    text.SetText("<color=#00ff00><size=500%>I");
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#00ff00");
    text.SetVisibleCharacters(0);
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#000000");
}

TEST_F(Words, OfPeopleHaveNoTags) {
    const std::string written = "<size=500%>W <b>< <<>";
    Text& text = Write(WithoutTags(written));
    EXPECT_EQ(text.CharacterCount(), int(written.size()));
    EXPECT_EQ(text.PreferredSize().y, Write("W").PreferredSize().y);
}

TEST_F(Words, BreakAtSpacesAndNewLines) {
    Text& text = Write("some words");
    const Vector2 line = text.PreferredSize();
    EXPECT_GT(line.x, 60);
    const Vector2 broken = text.PreferredSize(line.x * 0.7f);
    EXPECT_FLOAT_EQ(broken.y, line.y * 2);
    EXPECT_LT(broken.x, line.x * 0.7f);
    text.SetText("some\n\nwords");
    EXPECT_FLOAT_EQ(text.PreferredSize().y, line.y * 3);
}

TEST_F(Words, ShrinkUntilTheyFit) {
    TextStyle style{.Size = 80};
    const TextLayout layout = TextLayout::Of("many words here", style, {.MinimumSize = 5}, {100, 50});
    EXPECT_LE(layout.Size.x, 100);
    EXPECT_LE(layout.Size.y, 50);
    EXPECT_GT(layout.Size.y, 30);
    const TextLayout large = TextLayout::Of("many words here", style, {.MinimumSize = 60}, {100, 50});
    EXPECT_GT(large.Size.y, 50);
}

}
