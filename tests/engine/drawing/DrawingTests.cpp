#include "Screen.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/storage/Files.hpp"
#include "support/LogCapture.hpp"

using namespace engine;

namespace {

TEST_F(Screen, DrawsByLayerThenOrderThenDepthThenPlaceInTheScene) {
    struct Place {
        int Layer, Order;
        float Z;
    };
    struct Case {
        Place First, Second;
        const char* Seen;
    };
    const std::vector<Case> cases{
        {{0, 0, 0}, {0, 0, 0}, "#00ff00"},
        {{0, 0, -1}, {0, 0, 0}, "#ff0000"},
        {{0, 1, 0}, {0, 0, -1}, "#ff0000"},
        {{0, 1, 0}, {1, 0, 5}, "#00ff00"},
    };
    for (const Case& each : cases) {
        std::vector<SceneObject*> objects;
        for (const auto& [place, color] : {std::pair(each.First, Red), std::pair(each.Second, Green)}) {
            SceneObject& object = *objects.emplace_back(&Add({0, 0, place.Z}));
            auto& sprite = Paint(object, color);
            sprite.SetLayer(place.Layer);
            sprite.SetOrder(place.Order);
        }
        DrawFrame();
        EXPECT_EQ(At(0, 0), each.Seen) << &each - cases.data();
        for (SceneObject* object : objects)
            object->Destroy();
        TheWorld->Bury();
    }
}

TEST_F(Screen, FollowsANewOrderOfSiblingsAndHidesWhatIsSwitchedOff) {
    SceneObject& below = Add();
    Paint(below, Red);
    SceneObject& above = Add();
    Paint(above, Green);
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#00ff00");
    below.SetAsLastSibling();
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#ff0000");
    below.SetActive(false);
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#00ff00");
}

TEST_F(Screen, PaintsAsTheMaterialSays) {
    AddImage({0, 0}, {100, 100}, Blue);
    Material& material = AddImage({0, 0}, {40, 40}, Red).GetMaterial();
    const auto seen = [&](int x, int y, Material look) {
        material = look;
        DrawFrame();
        return At(x, y);
    };
    EXPECT_EQ(seen(10, 10, {}), "#ff0000");
    EXPECT_EQ(seen(10, 10, {.EffectAmount = 1}), "#4c4c4c");
    EXPECT_EQ(seen(10, 10, {.ReplaceColor = {0.2f, 1, 1, 1}}), "#330000");
    EXPECT_EQ(seen(10, 10, {.IsAdditive = true}), "#ff00ff");
    EXPECT_EQ(seen(10, 10, {.Arc = 180}), "#ff0000");
    EXPECT_EQ(seen(-10, 10, {.Arc = 180}), "#0000ff");
    EXPECT_EQ(seen(-10, 10, {.Place = {0.5f, 0, 0.5f, 1}}), "#0000ff");
}

TEST_F(Screen, FillsImagesByTheirAmount) {
    Image& image = AddImage({0, 0}, {80, 80}, Red);
    image.SetFillAmount(0.25f);
    struct Case {
        PictureMode Mode;
        bool IsReversed;
        Vector2Int Inside, Outside;
    };
    const std::vector<Case> cases{
        {PictureMode::FilledHorizontally, false, {-30, 0}, {-10, 0}},
        {PictureMode::FilledHorizontally, true, {30, 0}, {10, 0}},
        {PictureMode::FilledVertically, false, {0, -30}, {0, -10}},
        {PictureMode::FilledRadially, false, {20, 20}, {20, -20}},
        {PictureMode::FilledRadially, true, {-20, 20}, {20, 20}},
    };
    for (const Case& each : cases) {
        image.SetMode(each.Mode);
        image.SetFillReversed(each.IsReversed);
        DrawFrame();
        EXPECT_EQ(At(each.Inside.x, each.Inside.y), "#ff0000") << &each - cases.data();
        EXPECT_EQ(At(each.Outside.x, each.Outside.y), "#000000") << &each - cases.data();
    }
}

TEST_F(Screen, FadesGroupsAndCutsToClips) {
    AddImage({0, 0}, {100, 100}, Red);
    AddImage({-40, -40}, {10, 10}, Red).SetMaskable(false);
    Canvas.Before = [&](DrawList& list) {
        const Matrix4& toWorld = CanvasObject.GetTransform().ToWorld();
        list.BeginGroup(0.8f);
        list.BeginGroup(0.5f);
        list.BeginClip({toWorld, {-20, -20, 40, 40}, {}});
        list.BeginClip({toWorld, {0, -50, 50, 100}, {0, 10}});
    };
    Canvas.After = [](DrawList& list) {
        list.EndClip();
        list.EndClip();
        list.EndGroup();
        list.EndGroup();
    };
    DrawFrame();
    EXPECT_EQ(At(10, 0), "#660000");
    EXPECT_EQ(At(-10, 0), "#000000");
    EXPECT_EQ(At(30, 0), "#000000");
    EXPECT_EQ(At(-40, -40), "#660000");
    EXPECT_LT(At(10, 15), "#300000"); // fades out towards the edge
}

TEST_F(Screen, KeepsDrawingWhenOnePartFails) {
    class Broken final : public Drawable {
        void Draw(DrawList& list) override {
            list.BeginGroup(0);
            throw std::runtime_error("broken");
        }
    };
    Add({0, 0, 1}).AddComponent<Broken>();
    Paint(Add(), Green);
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#00ff00");
}

TEST_F(Screen, TellsOfEachPictureThatIsMissing) {
    const LogCapture log;
    auto& image = AddRect({0, 0}, {40, 40}).AddComponent<Image>();
    auto& sprite = Add().AddComponent<SpriteRenderer>();
    image.SetAlpha(0); // it only takes taps
    DrawFrame();
    DrawFrame();
    EXPECT_EQ(log.Errors.size(), 1);
    image.SetAlpha(1);
    DrawFrame();
    EXPECT_EQ(log.Errors.size(), 2);
    EXPECT_EQ(At(0, 0), "#000000");
    sprite.SetSprite(Plain);
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#ffffff");
}

// A picture of this test's own: a red border of 10 pixels around a blue middle.
class OwnPictures : public Screen {
protected:
    OwnPictures() {
        std::filesystem::create_directories(Folder / "art");
        AddImage({0, 0}, {100, 100}, Red);
        AddImage({0, 0}, {80, 80}, Blue);
        DrawFrame();
        window->SaveScreenshot(Folder / "art/framed.png");
        WriteFile(Folder / "art/sprites.json", R"({"framed": {"Border": [10, 10, 10, 10]}})");
        SetContentFolder(Folder);
        for (const auto& child : CanvasObject.Children())
            child->Destroy();
        TheWorld->Bury();
    }
    ~OwnPictures() override {
        SetContentFolder({});
        std::filesystem::remove_all(Folder);
    }
    static bool AreReadySoon(std::span<const SpriteHandle> sprites) {
        for (int wait = 0; wait < 100 && !Sprites::AreReady(sprites); ++wait)
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
        return Sprites::AreReady(sprites);
    }
    const std::filesystem::path Folder = testing::TempDir() + "drawing-" + std::to_string(getpid());
};

TEST_F(OwnPictures, KeepTheirBordersWhenSliced) {
    Image& image = AddImage({0, 0}, {60, 100}, Color::White());
    image.SetSprite(Sprites::Get("framed"));
    EXPECT_EQ(image.GetSprite()->Size, (Vector2{100, 100}));
    DrawFrame();
    EXPECT_EQ(At(-22, 0), "#0000ff"); // squeezed to 6 pixels
    image.SetMode(PictureMode::Sliced);
    DrawFrame();
    EXPECT_EQ(At(-22, 0), "#ff0000");
    EXPECT_EQ(At(-18, 0), "#0000ff");
}

TEST_F(OwnPictures, AreReplacedByAPlaceholderWhenMissing) {
    static int run = 0; // each picture is told once a program
    const std::string name = "nothing" + std::to_string(++run);
    const LogCapture log;
    AddImage({0, 0}, {100, 100}, Color::White()).SetSprite(Sprites::Get(name));
    AddImage({0, 0}, {100, 100}, Color::White()).SetSprite(Sprites::Get(name));
    DrawFrame();
    DrawFrame();
    EXPECT_NE(At(0, 0), "#000000");
    EXPECT_THAT(log.Errors,
                testing::ElementsAre("There is no picture " + name + ", a placeholder stands in"));
}

TEST_F(OwnPictures, CanBeReadInAdvance) {
    const std::vector sprites{Sprites::Get("framed")};
    EXPECT_FALSE(Sprites::AreReady(sprites));
    Sprites::Prepare(sprites);
    EXPECT_TRUE(AreReadySoon(sprites));
}

TEST_F(OwnPictures, AreReadWhenTheyComeNearTheScreen) {
    const std::vector sprites{Sprites::Get("framed")};
    Image& image = AddImage({0, 150}, {100, 100}, Color::White());
    image.SetSprite(sprites[0]);
    DrawFrame();
    EXPECT_FALSE(AreReadySoon(sprites));
    image.GetRect().SetAnchoredPosition({0, 110});
    DrawFrame();
    EXPECT_TRUE(AreReadySoon(sprites));
    EXPECT_EQ(renderer->LastFrame().Quads, 0);
    image.GetRect().SetAnchoredPosition({0, 90});
    DrawFrame();
    EXPECT_EQ(renderer->LastFrame().Quads, 1);
}

TEST_F(OwnPictures, AreLetGoWhenNobodyLooksAndComeBack) {
    const std::vector sprites{Sprites::Get("framed")};
    Image& image = AddImage({0, 0}, {100, 100}, Color::White());
    image.SetSprite(sprites[0]);
    DrawFrame();
    Sprites::ForgetUnseen();
    EXPECT_TRUE(Sprites::AreReady(sprites));
    Sprites::WatchAnew();
    Sprites::ForgetUnseen();
    EXPECT_FALSE(Sprites::AreReady(sprites));
    DrawFrame();
    EXPECT_EQ(At(0, 0), "#0000ff");
}

TEST_F(Screen, CameraLeadsFromTheWorldToTheScreenAndBack) {
    for (const bool isOrthographic : {true, false}) {
        Eye.SetOrthographic(isOrthographic);
        Eye.SetFieldOfView(60);
        const Vector2 visible = Eye.VisibleSize(80);
        const Vector3 corner{visible.x / 2, visible.y / 2, -20};
        EXPECT_NEAR((Eye.WorldToScreen(corner) - Vector2{100, 0}).Length(), 0, 0.01) << isOrthographic;
        EXPECT_NEAR((Eye.ScreenToWorld({100, 0}, -20) - corner).Length(), 0, 0.01) << isOrthographic;
    }
}

}
