#include "support/LogCapture.hpp"

#include "backend/ServerConnection.hpp"
#include "balance/TableLinks.hpp"
#include "builds/BuildEnvironmentConfig.hpp"
#include "builds/BuildInfoConfig.hpp"
#include "builds/CdnConfig.hpp"
#include "engine/animation/Clip.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/templates/Templates.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "features/eventbar/EventConfig.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/offers/OfferLook.hpp"
#include "gallery/Gallery.hpp"
#include "game/ProjectInstaller.hpp"
#include "markov/blackjack/BorderMeanCalculator.hpp"
#include "presentation/sounds/GroupSoundsConfig.hpp"
#include "rewards/reveal/RewardAnimationConfig.hpp"
#include "rewards/reveal/RewardsLayoutConfig.hpp"
#include "ui/panels/PanelData.hpp"

#include <gmock/gmock.h>

#include <ranges>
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
    template <class T>
    static std::vector<std::string> MistakesIn(const std::string& address) {
        T value;
        return ConfigFile::Check(address, TypeOf<T>(), &value);
    }
    // Records that several files fill, and those of other programs.
    const std::map<std::string, std::vector<std::string> (*)(const std::string& address)> SharedRecords{
        {"backend/ConnectionSettings", &MistakesIn<BackEnd::ConnectionSettings>},
        {"balance/links/", &MistakesIn<Balance::TableLinksConfig>},
        {"blackjack/Borders", &MistakesIn<Markov::BalanceBlackJackBorderConfiguration>},
        {"builds/BuildEnvironmentConfig", &MistakesIn<Builds::BuildEnvironmentConfig>},
        {"builds/BuildInfoConfig", &MistakesIn<Builds::BuildInfoConfig>},
        {"builds/CdnConfig", &MistakesIn<Builds::CdnConfig>},
        {"competitions/", &MistakesIn<Features::Competitions::TournamentVisualConfig>},
        {"eventbar/", &MistakesIn<Features::EventBar::EventConfig>},
        {"offers/", &MistakesIn<Features::Offers::OfferLook>},
        {"kingdom/Kingdom", &MistakesIn<Features::Kingdom::BiomeConfig>},
        {"rewards/items/", &MistakesIn<Rewards::GameRewardItemViewConfig>},
        {"rewards/layouts/", &MistakesIn<Rewards::RewardsLayoutConfig>},
        {"rewards/reveals/", &MistakesIn<Rewards::RewardAnimationConfig>},
        {"ui/panels/", &MistakesIn<Ui::PanelsStaticData>},
        {"sounds/groups/", &MistakesIn<Presentation::GroupSoundsConfig>},
    };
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

TEST_F(Content, HasEveryPictureThatTextsName) {
    const std::regex picture("<sprite=([^>]+)>");
    for (const auto& file : std::filesystem::recursive_directory_iterator(ContentFolder())) {
        if (file.path().extension() != ".json")
            continue;
        const std::string text = ReadFile(file.path()).value();
        for (std::sregex_iterator each(text.begin(), text.end(), picture), end; each != end; ++each)
            EXPECT_TRUE(Sprites::Exists((*each)[1].str()))
                << file.path() << ": there is no picture " << (*each)[1];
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

TEST_F(Content, HasPairsThatPay) {
    const OpenScope scope = Scope::OpenRoot("Pairs");
    EXPECT_GE(scope->Create<Features::BlackJack::Combinations>()->All().size(), 5u);
    ExpectNothingLogged();
}

// Each file is checked by the record that the game reads it into.
TEST_F(Content, HasConfigurationsWithoutMistakes) {
    auto mistakes = ConfigFile::CheckAll();
    const auto folder = ContentFolder() / "config";
    for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
        const std::string address =
            std::filesystem::relative(file.path(), folder).replace_extension().generic_string();
        if (!file.is_regular_file() || address.starts_with("markov/")) // a graph has a check of its own
            continue;
        for (const auto& [start, check] : SharedRecords)
            if (!mistakes.contains(address) && address.starts_with(start))
                mistakes[address] = check(address);
        if (std::ranges::count(Features::BlackJack::Combinations::AddedConfigs(), address) > 0)
            mistakes[address] = MistakesIn<Features::BlackJack::Combination>(address);
        EXPECT_TRUE(mistakes.contains(address)) << address << ".json is the file of no record";
    }
    for (const std::string& mistake : std::views::join(std::views::values(mistakes)))
        ADD_FAILURE() << "content/" << mistake;
    ExpectNothingLogged(); // such as a reward that can't be read
}
