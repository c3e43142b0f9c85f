#pragma once

#include "boot/assets/AssetReference.hpp"
#include "ui/panels/PanelName.hpp"

#include <vector>

namespace Global {

// The layers of the screen. Default holds what a mode always shows, Content what opens over it.
enum class PanelLocation { Default, Content, PopUp, Technical, Effects };
BOOST_DESCRIBE_ENUM(PanelLocation, Default, Content, PopUp, Technical, Effects)

}

namespace Ui {

struct PanelData {
    Global::PanelName PanelName{};
    Global::PanelLocation PanelLocation = Global::PanelLocation::Default;
    // Loaded at each opening and released at each closing, instead of being kept from the registration on.
    bool IsLazy = false;
    Boot::AssetReference AssetReference;
};
BOOST_DESCRIBE_STRUCT(PanelData, (), (PanelName, PanelLocation, IsLazy, AssetReference))

// The panels that are there from the start on. Each feature lists its own in a file of config/ui/panels.
struct PanelsStaticData {
    std::vector<PanelData> GamePanelsAssetReferences;
};
BOOST_DESCRIBE_STRUCT(PanelsStaticData, (), (GamePanelsAssetReferences))

}
