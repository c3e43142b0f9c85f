/*
 * Fills the table with everything it can show and measures the result on three screen shapes. The
 * fixture starts the game, adds the crowd, sets the screen size and lets a second pass, so that
 * the layout has settled before anything is measured. Area then turns world sprites and interface
 * rectangles alike into pixels, which makes them comparable with each other and with the screen.
 */
#include "TableScreen.hpp"

#include "engine/drawing/Image.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/Text.hpp"
#include "gallery/CrowdedTable.hpp"

using namespace engine;

// The table with everything on it, on the screens of a phone, a long phone and a tablet.
class CrowdedScreen : public TableGame, public testing::WithParamInterface<Vector2> {
protected:
    CrowdedScreen() {
        StartGame();
        Driver.emplace(*Game);
        _table.emplace(*Game);
        Game->GetCamera().SetScreenSize(GetParam());
        Loop().Run(1);
    }
    ~CrowdedScreen() override { _table.reset(); }

    // In pixels.
    Rect Area(const std::string& name) {
        SceneObject& object = Driver->Find(name);
        // Sprite bounds are taken as world coordinates and need no further transform, while an
        // interface rectangle is local and goes through its object's matrix.
        if (const auto* sprite = object.Get<SpriteRenderer>())
            return OnScreen(sprite->Bounds(), Matrix4());
        return OnScreen(object.Rect()->Rectangle(), object.GetTransform().ToWorld());
    }

    std::optional<Driving::Driver> Driver;

private:
    Rect OnScreen(const Rect& rect, const Matrix4& toWorld) {
        const auto place = [&](Vector2 corner) {
            return Game->GetCamera().WorldToScreen(toWorld.Point({corner.x, corner.y, 0}));
        };
        const Vector2 first = place(rect.Min()), second = place(rect.Max());
        // The projection may swap the corners, so they are put in order: (10, 50) and (30, 20)
        // become x 10, y 20, width 20 and height 30.
        return {std::min(first.x, second.x), std::min(first.y, second.y), std::abs(first.x - second.x),
                std::abs(first.y - second.y)};
    }

    std::optional<Gallery::CrowdedTable> _table;
};

TEST_P(CrowdedScreen, KeepsEverythingApartAndInSight) {
    const std::vector<std::string> parts{
        "Money",         "Crowns",         "Shields",    "MenuButton",  "BlackjackGamePanel/EventBar",
        "RulesButton",   "ScoreBar",       "Mark16",     "Mark21",      "Buttons/Left",
        "Buttons/Right", "NextSteal",      "FoldButton", "BuildButton", "BlackjackGamePanel/EnergyBar",
        "DeckPlate",     "BetButton/Face", "Bubble"};
    std::map<std::string, Rect> areas;
    for (const std::string& part : parts)
        areas[part] = Area(part);
    for (const auto& [name, area] : areas) {
        EXPECT_GE(area.x, 0) << name;
        EXPECT_GE(area.y, 0) << name;
        EXPECT_LE(area.Max().x, GetParam().x) << name;
        EXPECT_LE(area.Max().y, GetParam().y) << name;
        for (const auto& [other, place] : areas) {
            // Two areas are apart as soon as one side is clear. Touching edges count as apart: one
            // may end at 200 where the other begins.
            const bool isApart = area.x >= place.Max().x || place.x >= area.Max().x ||
                                 area.y >= place.Max().y || place.y >= area.Max().y;
            EXPECT_TRUE(isApart || name == other) << name << " and " << other << " cover each other";
        }
    }
}

TEST_P(CrowdedScreen, ShowsTheFirstButtonsOfAFullColumnInFullSize) {
    const SceneObject& column = Driver->Find("Buttons/Right/Column");
    const auto& buttons = column.Find("View/Content")->Children();
    // The loop below indexes six buttons, and a column this full must also have some out of sight
    // for the down arrow to make sense.
    ASSERT_GE(buttons.size(), 8);
    for (int index = 0; index < 6; ++index)
        EXPECT_NEAR(buttons[std::size_t(index)]->GetTransform().LocalScale().x, 1, 0.02) << index;
    EXPECT_TRUE(column.Find("DownArrow")->Get<Image>()->IsEnabled());
    EXPECT_FALSE(column.Find("UpArrow")->Get<Image>()->IsEnabled());
}

TEST_P(CrowdedScreen, HasRoomForItsLongestWords) {
    for (Text* text : Driver->Find("BlackjackGamePanel").GetAllInChildren<Text>()) {
        // The text may shrink to its minimum size. With 24 of 40 the factor is 0.6, so a preferred
        // width of 300 needs 180; without a minimum the factor is 1.
        const float smallest = text->MinimumSize() > 0 ? text->MinimumSize() / text->FontSize() : 1;
        EXPECT_LE(text->PreferredSize().x * smallest, text->GetRect().Size().x + 1) << text->GetText();
    }
}

INSTANTIATE_TEST_SUITE_P(Shapes, CrowdedScreen,
                         testing::Values(Vector2{1080, 1920}, Vector2{1080, 2340}, Vector2{768, 1024}));
