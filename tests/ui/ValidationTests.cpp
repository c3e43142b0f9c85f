#include "support/LogCapture.hpp"

#include "engine/templates/Templates.hpp"
#include "ui/validation/ValidateExtensions.hpp"

#include <gmock/gmock.h>

using Extensions::ValidateExtensions;
using Global::PanelName;
using testing::ElementsAre;
using Container = Boot::AddressableLoadContainer<engine::TemplateHandle>;

TEST(Validation, TellsEachProblemOnce) {
    const LogCapture log;
    const Container there(Boot::AssetReference("templates/ui/Panel"));
    ValidateExtensions::Validate(std::map<PanelName, Container>{{PanelName::ShopPanel, there}}, "Shop");
    EXPECT_TRUE(log.Warnings.empty() && log.Errors.empty());

    ValidateExtensions::Validate(std::map<PanelName, Container>{{PanelName(5), Container()}}, "Offers");
    ValidateExtensions::Validate(std::map<int, engine::SoundHandle>{{1, nullptr}, {2, nullptr}}, "Sounds");
    ValidateExtensions::Validate(Ui::PanelData{.PanelName = PanelName(7)}, "Panels");
    EXPECT_THAT(log.Warnings,
                ElementsAre("no asset reference assigned in Offers", "Audio clips are null in Sounds",
                            "Audio clips are null in Sounds"));
    EXPECT_THAT(log.Errors, ElementsAre("Wrong Enum Value in Offers", "Wrong Enum Value in Panels"));
}
