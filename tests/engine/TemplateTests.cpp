#include "engine/storage/Files.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "engine/templates/Templates.hpp"

#include <gmock/gmock.h>

#include <map>

using namespace engine;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

enum class Layer { Low, High };
BOOST_DESCRIBE_ENUM(Layer, Low, High)

struct Look {
    int Size = 10;
    TemplateHandle Frame;
};
BOOST_DESCRIBE_STRUCT(Look, (), (Size, Frame))

class Label final : public Component {
public:
    std::string Words;
    std::vector<Look> Looks;
    BOOST_DESCRIBE_CLASS(Label, (), (Words, Looks), (), ())
};
class Window final : public Component {
public:
    void OnCreated() override { SeenWhenCreated = _title->Words; }
    std::string SeenWhenCreated;
    const Ref<Label>& Title() const { return _title; }
    std::vector<Ref<SceneObject>> Rows;
    std::map<Layer, Ref<Transform>> Layers;

private:
    Ref<Label> _title;
    BOOST_DESCRIBE_CLASS(Window, (), (Rows, Layers), (), (_title))
};

class TemplateFiles : public testing::Test {
protected:
    const std::filesystem::path Folder =
        testing::TempDir() + "cardkeep-templates-" + std::to_string(getpid());
    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);

    void SetUp() override {
        ComponentTypes::Add<Label, Window>();
        SetContentFolder(Folder);
        Write("Window", R"({
            "Rect": { "Anchor": "Stretch", "Margins": [10, 20, 30, 40] },
            "Components": {
                "Window": {
                    "Title": "Head/Title",
                    "Rows": ["Rows/A", "Rows/B"],
                    "Layers": { "High": "Head", "Low": "." }
                }
            },
            "Children": [
                { "Name": "Head", "Children": [ { "Name": "Title", "Components": { "Label": { "Words": "Hello" } } } ] },
                { "Name": "Rows", "Children": [ { "Name": "A" }, { "Name": "B" } ] }
            ]
        })");
    }
    void TearDown() override {
        Templates::Clear();
        SetContentFolder({});
        std::filesystem::remove_all(Folder);
    }
    void Write(const std::string& name, const std::string& text) {
        WriteFile(Folder / "templates" / (name + ".json"), text);
    }
};

TEST_F(TemplateFiles, BecomeObjectsWithTheirReferencesSetBeforeTheCreatedHook) {
    SceneObject& parent = TheWorld->CreateRect("Parent", TheWorld->Root());
    parent.Rect()->SetSizeDelta({1000, 500});
    Window& window = TemplateHandle("Window").Instantiate<Window>(parent);
    EXPECT_EQ(window.SeenWhenCreated, "Hello");
    EXPECT_EQ(window.Rows.at(1)->Name(), "B");
    EXPECT_EQ(window.Layers.at(Layer::Low)->Holder().Name(), "Window");
    EXPECT_EQ(window.Layers.at(Layer::High)->Holder().Name(), "Head");
    EXPECT_EQ(window.GetRect().Size(), (Vector2{960, 440}));
}

TEST_F(TemplateFiles, BuildOnOthersAndChangeThemByName) {
    Write("Shop", R"({
        "Base": "Window",
        "Children": [
            { "Name": "Head", "Children": [ { "Name": "Title", "Components": { "Label": { "Words": "Shop" } } } ] },
            { "Name": "Footer" }
        ]
    })");
    Window& window = TemplateHandle("Shop").Instantiate<Window>(TheWorld->Root());
    EXPECT_EQ(window.Title()->Words, "Shop");
    EXPECT_EQ(window.Holder().Name(), "Shop");
    EXPECT_EQ(window.Holder().Children().size(), 3u);
}

TEST_F(TemplateFiles, NameTheFileAndLineOfEachFaultAndAreBuiltAllTheSame) {
    Write("Broken", R"({
        "Base": "Window",
        "Components": {
            "Window": { "Title": "Head/Nothing" },
            "Wndow": {}
        },
        "Children": [
            {
                "Name": "New",
                "Components": { "Label": { "Word": "x", "Enabled": "no" } }
            },
            {
                "Name": "Head",
                "Components": {
                    "Label": { "Looks": [
                        { "Frame": "Window" },
                        { "Frame": "Nowhere", "Sise": 5 }
                    ] }
                }
            }
        ]
    })");
    EXPECT_THAT(Templates::Check("Broken"), ElementsAre("Broken.json:5: no component is called Wndow",
                                                        "Broken.json:10: Label has no field Word",
                                                        "Broken.json:10: Enabled is true or false",
                                                        "Broken.json:17: there is no member Sise",
                                                        "Broken.json:17: there is no asset Nowhere",
                                                        "Broken.json:4: there is no object Head/Nothing"));
    EXPECT_THAT(Templates::Check("Missing"), ElementsAre("there is no template Missing"));
    Write("Circle", R"({ "Base": "Circle" })");
    EXPECT_THAT(Templates::Check("Circle"), ElementsAre(HasSubstr("builds on itself")));
}

}
