#include "support/LogCapture.hpp"

#include "engine/animation/Clip.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/templates/Templates.hpp"
#include "gallery/Gallery.hpp"
#include "game/ProjectInstaller.hpp"

#include <gmock/gmock.h>

#include <fstream>
#include <regex>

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

// Whatever a configuration writes with a slash is an asset, and so are the pictures in the lines of texts.
TEST_F(Content, HasEveryAssetThatConfigurationsAndTextsName) {
    const auto exists = [](std::string_view address) {
        for (const auto& [folder, extension] : {std::pair{"art", ".webp"},
                                                {"art", ".png"},
                                                {"templates", ".json"},
                                                {"sounds", ".ogg"},
                                                {"animations", ".json"},
                                                {"config", ".json"},
                                                {"", ".json"},
                                                {"", ""}})
            if (std::filesystem::exists(ContentFile(folder, address, extension)))
                return true;
        return false;
    };
    const std::regex inConfigurations(R"re("([^" ]+/[^" ]+)")re"), inTexts("<sprite=([^>]+)>");
    int found = 0;
    for (const auto& file : std::filesystem::recursive_directory_iterator(ContentFolder())) {
        if (file.path().extension() != ".json")
            continue;
        const std::string name = std::filesystem::relative(file.path(), PROJECT_FOLDER).generic_string();
        const std::regex& names = name.starts_with("content/config/") ? inConfigurations : inTexts;
        std::ifstream lines(file.path());
        std::string line;
        for (int number = 1; std::getline(lines, line); ++number)
            for (std::sregex_iterator each(line.begin(), line.end(), names), end; each != end;
                 ++each, ++found)
                EXPECT_TRUE(exists((*each)[1].str()))
                    << name << ":" << number << ": there is no asset " << (*each)[1];
    }
    EXPECT_GT(found, 100);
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
