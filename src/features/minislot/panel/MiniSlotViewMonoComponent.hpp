#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/minislot/panel/MiniSlotReelConfig.hpp"
#include "features/minislot/rules/MiniSlotSpinService.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::MiniSlot {

// The reel: an endless strip of symbols that runs downwards. The one in the middle counts.
class MiniSlotViewMonoComponent final : public engine::Component {
public:
    // The symbols from the top. An empty list is a machine at which nobody has played.
    void Show(std::vector<MiniSlotRewardType> reel);
    // A jerk, a blur, and a stop with a bounce, after which a breath more is held when much is at stake.
    engine::Task<> Spin(MiniSlotSpin spin, engine::CancellationToken token);
    // It stands, or has run for so long that the player waits for it.
    bool IsEndInSight() const { return engine::FrameLoop::Current().RealTime() >= _endInSightAt; }
    // The symbol that has won.
    void Flash();
    // It trembles and jumps: a joker.
    void Bomb();

private:
    void AddToStrip(const MiniSlotSpin& spin, int symbols);
    engine::Task<> Run(int symbols, engine::CancellationToken token);
    engine::Task<> Stop(MiniSlotStop stop, float position, engine::CancellationToken token);
    engine::Task<> MoveTo(float position, double seconds, engine::Ease ease, engine::CancellationToken token);
    void SetPosition(float position);
    void SetBlurred(bool isBlurred);
    void Mark(bool isStanding);
    MiniSlotRewardType SymbolAt(int index) const;
    engine::Image& Middle() const;

    std::vector<engine::Ref<engine::Image>> _symbols; // they take turns
    engine::Ref<engine::CanvasGroup> _band;           // behind the middle, while it stands
    engine::Ref<engine::Image> _flash;
    std::vector<engine::Ref<engine::Transform>> _pointers; // each symbol that passes pushes them
    // From the lowest to the highest; what has left the window is forgotten at each stop.
    std::vector<MiniSlotRewardType> _strip;
    float _position = 0; // of the window's middle on the strip
    bool _isBlurred = false;
    double _endInSightAt = 0;
    engine::Config<MiniSlotReelConfig> _config;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    BOOST_DESCRIBE_CLASS(MiniSlotViewMonoComponent, (), (), (), (_symbols, _band, _flash, _pointers))
};

}
