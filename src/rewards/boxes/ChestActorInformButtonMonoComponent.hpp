#pragma once

#include "engine/drawing/Image.hpp"

namespace Rewards {

// The mark on a chest that says that there is more to know.
class ChestActorInformButtonMonoComponent final : public engine::Component {
public:
    void OnCreated() override { SetInformButtonActive(_showButton); }
    void SetInformButtonActive(bool state) { _informButton->Holder().SetActive(state); }

private:
    engine::Ref<engine::Image> _informButton;
    bool _showButton = false;

    BOOST_DESCRIBE_CLASS(ChestActorInformButtonMonoComponent, (), (), (), (_informButton, _showButton))
};

}
