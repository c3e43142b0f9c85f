/*
 * Carries requests on worker threads and brings the replies back to the frame loop's thread.
 * HandOver queues a job, a worker runs its carrier on it, and the posted function completes the
 * source for which Send waits. The mutex guards the waiting jobs; each worker has its own carrier.
 */
#include "backend/ThreadTransport.hpp"

#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

namespace BackEnd {

using namespace engine;
using namespace GameServers;

struct ThreadTransport::Workers {
    struct Job {
        HttpRequest Request;
        CompletionSource<HttpReply> Answered;
    };

    explicit Workers(FrameLoop& loop) : Loop(loop) {}
    void Run(const std::stop_token& closing, const Carrier& carrier) {
        for (;;) {
            std::unique_lock lock(Mutex);
            // The wait also returns true if jobs are left when closing begins; the second test
            // makes sure that they are no longer started.
            if (!Changed.wait(lock, closing, [this] { return !Waiting.empty(); }) || closing.stop_requested())
                return;
            auto job = std::make_shared<Job>(std::move(Waiting.front()));
            Waiting.pop_front();
            // Unlocked before the slow part, so that other workers and the game's thread can reach
            // the queue meanwhile.
            lock.unlock();
            HttpReply reply;
            std::exception_ptr error;
            try {
                reply = carrier(job->Request, closing);
            } catch (...) {
                // An exception that left the thread's function would end the program, so it
                // travels to the waiting task instead.
                error = std::current_exception();
            }
            // The job is handed over whole: what its task shares is only counted on the game's own thread.
            Loop.Post([job = std::move(job), reply = std::move(reply), error] {
                if (error)
                    job->Answered.Fail(error);
                else
                    job->Answered.Complete(reply);
            });
        }
    }

    FrameLoop& Loop;
    std::mutex Mutex;
    std::condition_variable_any Changed;
    std::deque<Job> Waiting;
    // Being last, they are destroyed first: each is asked to stop and joined while the mutex and
    // the queue still exist.
    std::vector<std::jthread> Threads; // end first
};

// Must run on the game's thread, whose loop is to receive the replies. The carriers are made here
// too, one for each thread.
ThreadTransport::ThreadTransport(int threadCount, const std::function<Carrier()>& makeCarrier)
    : _workers(std::make_unique<Workers>(FrameLoop::Current())) {
    for (int count = 0; count < threadCount; ++count)
        _workers->Threads.emplace_back(
            [workers = _workers.get(), carrier = makeCarrier()](const std::stop_token& closing) {
                workers->Run(closing, carrier);
            });
}

ThreadTransport::~ThreadTransport() = default;

// Blocks until the running carriers return. After this, HandOver refuses new requests.
void ThreadTransport::Dispose() { _workers = nullptr; }

Task<HttpReply> ThreadTransport::Send(HttpRequest request) {
    // Handed over before the frame is waited for, so a slower server loses no time by it.
    const Task<HttpReply> answer = HandOver(std::move(request));
    co_await NextFrame(); // a server in the same program may be faster than a frame
    co_return co_await answer;
}

Task<HttpReply> ThreadTransport::HandOver(HttpRequest request) {
    if (!_workers)
        throw TransportError("The game is closing");
    CompletionSource<HttpReply> answered;
    // Taken before the source moves into the job.
    const Task<HttpReply> answer = answered.Wait();
    {
        const std::lock_guard lock(_workers->Mutex);
        // The job alone holds the source, so that a job which is dropped ends the wait.
        _workers->Waiting.push_back({std::move(request), std::move(answered)});
    }
    _workers->Changed.notify_one();
    return answer;
}

}
