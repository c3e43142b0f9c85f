#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

enum class Season { Summer, Winter };
BOOST_DESCRIBE_ENUM(Season, Summer, Winter)
struct Offer {
    std::string Name;
    int Price = 10;
};
BOOST_DESCRIBE_STRUCT(Offer, (), (Name, Price))
struct OfferConfig {
    static constexpr const char* FileName = "offers";

    int Count = 3;
    std::vector<Offer> Offers;
    std::map<Season, int> Discounts;
};
BOOST_DESCRIBE_STRUCT(OfferConfig, (), (Count, Offers, Discounts))

TEST(Config, IsReadOnceAndNamesItsMistakesByLine) {
    const auto folder =
        std::filesystem::path(testing::TempDir()) / ("cardkeep-config-" + std::to_string(getpid()));
    SetContentFolder(folder);
    WriteFile(folder / "config/offers.json", R"({
        "Offers": [
            { "Name": "Pouch" },
            { "Name": "Jar", "Prise": 5 }
        ],
        "Discounts": { "Winter": 10, "Sumer": 20 }
    })");
    const Config<OfferConfig> config;
    EXPECT_EQ(config->Count, 3);
    EXPECT_EQ(config->Offers.at(1).Name, "Jar");
    EXPECT_EQ(&*config, &*Config<OfferConfig>());
    EXPECT_THAT(ConfigFile::CheckAll().at("offers"),
                ElementsAre("config/offers.json:4: there is no member Prise",
                            "config/offers.json:6: there is no member Sumer"));
    Config<OfferConfig>::Replace({.Count = 7});
    EXPECT_EQ(Config<OfferConfig>()->Count, 7);
    EXPECT_EQ(Config<OfferConfig>("missing")->Count, 3);
    ConfigFile::Clear();
    SetContentFolder({});
    std::filesystem::remove_all(folder);
}

}
