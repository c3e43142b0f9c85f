#pragma once

#include "engine/drawing/Image.hpp"
#include "features/collections/panel/ChestPicture.hpp"

namespace Features::Collections {

// A large chest in the colours of its kind, closed and open.
class ChestView final : public engine::Component {
public:
    void Initialize(Rewards::MainRewardType chestType) {
        _closed->SetSprite(ChestPicture(chestType));
        _open->SetSprite(ChestPicture(chestType, "_open"));
    }

private:
    engine::Ref<engine::Image> _closed, _open;
    BOOST_DESCRIBE_CLASS(ChestView, (), (), (), (_closed, _open))
};

}
