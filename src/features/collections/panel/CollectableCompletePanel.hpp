#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Collections {

// Celebrates what the player has completed, and waits for him.
class CollectableCompletePanel : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> CollectButton;

    void ShowRewards(const Rewards::RewardsList& rewards);

private:
    engine::Ref<engine::Text> _rewards;

    BOOST_DESCRIBE_CLASS(CollectableCompletePanel, (), (CollectButton), (), (_rewards))
};

class CollectableCompleteBookPanel final : public CollectableCompletePanel {
public:
    void ShowWhatFollows(bool isLastAlbum) {
        _newAlbum->SetActive(!isLastAlbum);
        _lastAlbum->SetActive(isLastAlbum);
    }

private:
    engine::Ref<engine::SceneObject> _newAlbum, _lastAlbum;
    BOOST_DESCRIBE_CLASS(CollectableCompleteBookPanel, (CollectableCompletePanel), (), (),
                         (_newAlbum, _lastAlbum))
};

// The state that opens the panel fills it.
using CollectableCompleteBookPanelPresenter = Ui::SilentPresenter<CollectableCompleteBookPanel>;

}
