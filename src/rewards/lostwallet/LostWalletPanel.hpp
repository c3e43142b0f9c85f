#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Rewards {

class LostWalletPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Image> TitleImage, GameModeIcon, WalletIcon;
    engine::Ref<engine::Text> WalletCountText;
    // Where the coins are shown.
    engine::Ref<engine::SceneObject> RewardRoot;

private:
    BOOST_DESCRIBE_CLASS(LostWalletPanel, (),
                         (TitleImage, GameModeIcon, WalletIcon, WalletCountText, RewardRoot), (), ())
};

}
