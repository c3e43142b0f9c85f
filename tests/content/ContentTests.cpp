#include "support/LogCapture.hpp"

#include "engine/animation/Clip.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/templates/Templates.hpp"
#include "gallery/Gallery.hpp"
#include "game/ProjectInstaller.hpp"

#include <gmock/gmock.h>

using namespace engine;

// Loads all that the game is made of besides code and follows every reference. A mistake is a line with its
// file.
class Content : public testing::Test {
protected:
    static void SetUpTestSuite() {
        SetContentFolder(PROJECT_FOLDER "/content");
        Cardkeep::AddGameContent();
        Gallery::AddGalleryComponents();
    }
    void ExpectNothingLogged() {
        for (const std::string& line : Log.Errors)
            ADD_FAILURE() << line;
    }
    LogCapture Log;
    FrameLoop Loop;
};

TEST_F(Content, HasTemplatesWithoutMistakes) {
    ASSERT_GT(Templates::AllAddresses().size(), 50u);
    for (const std::string& address : Templates::AllAddresses())
        for (const std::string& problem : Templates::Check(address))
            ADD_FAILURE() << "content/templates/" << problem;
    ExpectNothingLogged();
}

TEST_F(Content, HasPicturesForEveryName) {
    for (const std::string& address : Templates::AllAddresses()) {
        const auto text = ReadFile(ContentFolder() / "templates" / (address + ".json"));
        for (std::size_t place = text->find("\"Sprite\": \""); place != std::string::npos;
             place = text->find("\"Sprite\": \"", place + 1)) {
            const std::size_t begin = place + 11;
            const std::string sprite = text->substr(begin, text->find('"', begin) - begin);
            EXPECT_TRUE(Sprites::Exists(sprite))
                << "content/templates/" << address << ".json: no picture " << sprite;
        }
    }
}

TEST_F(Content, HasAnimationsThatPlay) {
    const auto folder = ContentFolder() / "animations";
    for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
        if (!file.is_regular_file())
            continue;
        auto address = std::filesystem::relative(file.path(), folder);
        ClipHandle clip;
        TextForm<ClipHandle>::FromText(clip, address.replace_extension().generic_string());
        EXPECT_GT(clip->Length, 0) << file.path();
    }
    ExpectNothingLogged();
}
